#pragma once
#include "processes.h"

/* What is to be muted. */
typedef struct {
  /* Names of processes; none when everything is meant. */
  wchar_t **names;
  int count;
  /* The application that the user listens to in their place. */
  DWORD application;
} Target;

/* Reads the arguments of the mute mode: names, or "--system" and the application's number. */
Target readTarget(int count, wchar_t **arguments);

BOOL isTargetRunning(const Target *target);

/* Whether a process plays what is to be muted. */
BOOL isTarget(const Target *target, const Processes *processes, DWORD pid);
