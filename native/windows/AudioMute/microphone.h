#pragma once
#include <windows.h>

/* Prints which processes use the microphone, and whether anything is left muted. */
void printMicrophoneUsers(BOOL anyMuted);
