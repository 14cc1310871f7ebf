#pragma once

/* Prints which processes use the microphone. */
void printMicrophoneUsers(void);
