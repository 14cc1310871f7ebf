#pragma once
#include <windows.h>

typedef struct {
  DWORD pid;
  DWORD parent;
  /* The program's file without folder and ".exe". */
  wchar_t name[MAX_PATH];
} Process;

/* Everything that ran at one moment. */
typedef struct {
  Process *list;
  size_t count;
} Processes;

Processes readProcesses(void);
void freeProcesses(Processes *processes);

const Process *findProcess(const Processes *processes, DWORD pid);

/* The process that started this one, or NULL when it has ended. */
const Process *parentOf(const Processes *processes, const Process *process);
