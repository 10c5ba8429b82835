#pragma once

// Coins, diamonds and lives. What changes is also noted, with the opposite sign, until the cloud hears of it: its older
// balance must not bring back what was spent, neither at the next sign-in nor when the game was killed meanwhile.

constexpr int mostLives = 5, mostLivesWithPass = 8;
extern int TOTALMAXHEART;  // one of them: the cook pass has its own

int getCoin();
int getDiamond();
int getHearts();

// The second argument has no effect.
void INCCoin(int amount, bool = false);
void INCDiamond(int amount, bool = false);
void INCHearts(int amount, bool = false);  // up to TOTALMAXHEART
void DECCoin(int amount, bool = false, bool skipSpendLog = false);
void DECDiamond(int amount, bool = false, bool skipSpendLog = false);
void DECHearts(int amount, bool = false, bool force = false);  // free in 30, 60 or 120 infinite minutes, unless forced

// Spent minus gained since the cloud last heard.
int getPurchaseCoin();
int getPurchaseDiamond();
int getPurchaseHearts();
void INCPurchaseCoin(int amount);
void INCPurchaseDiamond(int amount);
void INCPurchaseHearts(int amount);
void DECPurchaseCoin(int amount);
void DECPurchaseDiamond(int amount);
void DECPurchaseHearts(int amount);
void ResetPurchaseCoin();
void ResetPurchaseDiamond();
void ResetPurchaseHearts();
