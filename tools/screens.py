"""Every screen of the game, each with the script that leads there, for the tools beside this file."""
import pathlib
import re
import subprocess
import sys

TOP = pathlib.Path(__file__).resolve().parent.parent
HUB = "signin; run 2; map 12 10; run 8; map 12 10; run 3"  # the first sync ends on a new map


def screens():
    shots, arguments = {}, {}
    for line in (TOP / "tools/screens.txt").read_text().splitlines():
        name, _, way = line.partition(":")
        if re.match(r"\d", name):
            arguments[name.split()[0]] = [each.strip() for each in way.split("|") if each.strip()]
        elif way and not name.startswith("#"):
            shots[name] = re.sub(r"\bhub\b", HUB, way.strip())
    for truck in range(1, 42):
        shots[f"map {truck:02}"] = f"map {truck} 10; run 3"
        shots[f"kitchen {truck:02}"] = f"level {truck} 10 1 2; run 9"
        shots[f"lesson {truck:02}"] = f"set Setting_HintEnable bool true; level {truck} 1 1 0; run 3"
    for name, tag in re.findall(r"^  (\w+) = (\d+),", (TOP / "src/core/tags.h").read_text(), re.M):
        for argument in arguments.get(tag, [""]):
            shots[f"{name} {argument}".strip()] = f"{HUB}; open {tag} {argument}; run 3"
    return shots


def built():
    """The folder of the game, which is built before."""
    subprocess.run([TOP / "tools/build", "release", "desktop"], check=True, stdout=sys.stderr)
    return TOP / "build/release"


def play(commands, last, save, build, size="1136x640"):
    """Plays a script without a window, then the last commands. RESTART in it closes the game and opens it again."""
    said, errors = [], []
    for part in commands.split("; RESTART; "):
        script = "\n".join(["set Setting_HintEnable bool false", *part.split("; "), *last])
        game = subprocess.run(
            ["/usr/lib/jvm/default-java/bin/java", "-XX:+UseSerialGC", "-XX:TieredStopAtLevel=1",
             f"-Dgame.library={build / 'libstreetfood.so'}", "-cp", build / "host.jar",
             "com.quelbrin.marrowvale.AppActivity", "--headless", "--seed", "1", "--size", size, "--save", save],
            input=script, capture_output=True, text=True, cwd=TOP)  # fmt: skip
        said += game.stdout.splitlines()
        errors += game.stderr.splitlines()
    return said, errors
