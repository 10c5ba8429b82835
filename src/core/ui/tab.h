#pragma once

class Label;
class Sprite;

// How a tab looks while its page is open, and while another one is.
void markTab(Sprite* tab, Label* name, bool open, const char* openPicture, const char* otherPicture);
