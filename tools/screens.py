"""Every screen of the game, each with the script that leads there, for the tools beside this file."""
import pathlib
import re
import subprocess

TOP = pathlib.Path(__file__).resolve().parent.parent
HUB = "signin; run 2; map 12 10; run 8; map 12 10; run 3; "  # the first sync ends on a new map

# What else would open by itself after a level.
OTHERS_DUE = ["isOpenTruckSelection", "AutoOpenEvent12", "ActiveDailyChallenge", "ShopGiftOfTheDayAvailable"]

# A popup's arguments and texts, where it is to be seen with more than none; an empty list: see SCREENS, where others
# open it.
ARGUMENTS = {
    "World": [], "LevelStart": [], "Profile": [], "OtherTeam": [], "Cart": [], "MiniGameResult": [],
    "TeamQuestLeave": [], "FriendRequest": [], "QuitLevel": [],
    "HintLayer": [], "Achieved": [], "VipPass": [], "NoAds": [],  # no popups, or not yet
    "TournamentLeagues": [],  # of an event that sleeps
    "AppUpdate": ["0", "1"], "Shop": ["0", "1", "2"], "Message": ["0 No connection"],
    "DiamondReward": ["25", "500 coins"], "NotEnoughKeys": ["13"], "DownloadAsk": ["13"], "HowToPlay": ["6", "22"],
    "NewsFeed": ["0", "1", "2"], "EventUnlockInfo": ["6"], "ChefFortune": ["0", "1"], "NewTruck": ["13"],
}  # fmt: skip
SCREENS = {
    "title": "map 1 3; run 1; RESTART; run 4",
    "second chance": "level 2 3 1 0; run 200",
    "lost": "level 2 3 1 0; run 200; press JQ1_RE_CMNClose1.png; run 4",
    "won": "level 2 3 1 0; run 3; win; run 200",
    "player": HUB + "open 1250; run 3; press Players; run 2; press Maja; run 2",
    "other team": HUB + "open 1250; run 3; press Snowy Spoons; run 2",
    "running race": HUB.replace("map", "clock 86400; map", 1) + "open 1308; run 3; press Start; run 4",
    "leave quest": HUB.replace("map", "clock 86400; map", 1) + "open 1250; run 4; press Snowy Spoons; run 3; press Join; "
                   "run 4; map 12 10; run 4; open 1312; run 3; tap 432 60; run 2; press Choose; run 2; tap 432 60; run 2; "
                   "press Leave; run 2",
    "friend asks": HUB + "".join(f"set {due} bool false; " for due in OTHERS_DUE) +
                   "level 12 10 1 3; run 4; win; run 200; press Next; run 12; back; run 2",
    "pause": "level 1 3 1 0; run 6; back; run 2",
    "quit": "level 2 3 1 0; run 6; back; run 2; press Exit; run 3",
    "bought": HUB + "open 1264; run 3; press $ 0.29; run 5",
    "spun": HUB + "open 1216; run 3; press Free Spin; run 12",
    "mini game": HUB + "open 1238; run 3; press Play; run 6; press Skip; run 8",
    "mini game over": HUB + "open 1238; run 3; press Play; run 6; press Skip; run 120",
    "daily reward": HUB + "open 1219 2; run 3; press Claim; run 4",
    "level start": HUB + "press TLV_PlayBTN.png; run 6",
    "world": HUB + "press UIT_WorldIcon.png; run 5",
}


def screens():
    shots = dict(SCREENS)
    for truck in range(1, 42):
        shots[f"map {truck:02}"] = f"map {truck} 10; run 3"
        shots[f"kitchen {truck:02}"] = f"level {truck} 12 1 2; run 9"
    header = (TOP / "src/core/tags.h").read_text()
    for name, tag in re.findall(r"^  (\w+) = (\d+),", header, re.M):
        for argument in ARGUMENTS.get(name, [""]):
            shots[f"{name} {argument}".strip()] = f"{HUB}open {tag} {argument}; run 3"
    return shots


def play(commands, last, save, build, size="1136x640"):
    """Plays a script without a window, then the last commands. RESTART in it closes the game and opens it again."""
    said, errors = [], []
    for part in commands.split("; RESTART; "):
        script = "\n".join(["set Setting_HintEnable bool false", *part.split("; "), *last])
        game = subprocess.run(
            ["java", "-XX:+UseSerialGC", "-XX:TieredStopAtLevel=1", f"-Dgame.library={build / 'libstreetfood.so'}",
             "-cp", build / "host.jar", "com.quelbrin.marrowvale.AppActivity", "--headless", "--seed", "1",
             "--size", size, "--save", save],
            input=script, capture_output=True, text=True, cwd=TOP)  # fmt: skip
        said += game.stdout.splitlines()
        errors += game.stderr.splitlines()
    return said, errors
