#include "target.h"
#include "text.h"
#include <stdlib.h>
#include <wchar.h>

/* Nobody nests processes as deep. */
#define MAX_DEPTH 32

Target readTarget(int count, wchar_t **arguments) {
  if (wcscmp(arguments[0], L"--system") == 0) {
    return (Target){.application = count > 1 ? wcstoul(arguments[1], NULL, 10) : 0};
  }
  Target target = {arguments, count, 0};
  /* Whoever has started this helper. */
  Processes processes = readProcesses();
  const Process *self = findProcess(&processes, GetCurrentProcessId());
  if (self) target.application = self->parent;
  freeProcesses(&processes);
  return target;
}

static BOOL isNamed(const Target *target, const Process *process) {
  for (int i = 0; i < target->count; i++) {
    if (isSame(target->names[i], process->name)) return TRUE;
  }
  return FALSE;
}

/* Zoom and Teams open links in it, and the user may listen to anything there. "msedgewebview2" is Teams' own.
   The same names as in meetingApps.ts. */
static BOOL isBrowser(const Process *process) {
  static const wchar_t *const NAMES[] = {L"chrome", L"msedge", L"firefox", L"brave", L"opera", L"arc"};
  for (size_t i = 0; i < sizeof NAMES / sizeof *NAMES; i++) {
    if (isSame(NAMES[i], process->name)) return TRUE;
  }
  return FALSE;
}

BOOL isTargetRunning(const Target *target) {
  Processes processes = readProcesses();
  BOOL isRunning = FALSE;
  for (size_t i = 0; i < processes.count; i++) isRunning = isRunning || isNamed(target, &processes.list[i]);
  freeProcesses(&processes);
  return isRunning;
}

/* The application plays through a child of its own program. Other programs are its children, too, where it has started
   them: the browser, when the user signs in. */
static BOOL isOfApplication(const Target *target, const Processes *processes, const Process *process) {
  const wchar_t *name = process->name;
  for (int depth = 0; process && isSame(process->name, name) && depth < MAX_DEPTH; depth++) {
    if (process->pid == target->application) return TRUE;
    process = parentOf(processes, process);
  }
  return FALSE;
}

BOOL isTarget(const Target *target, const Processes *processes, DWORD pid) {
  const Process *process = findProcess(processes, pid);
  if (process && isOfApplication(target, processes, process)) return FALSE;
  if (target->count == 0) return TRUE;
  /* Teams plays through a child, which is another program. */
  for (int depth = 0; process && depth < MAX_DEPTH; depth++) {
    if (isNamed(target, process)) return TRUE;
    if (isBrowser(process)) return FALSE;
    process = parentOf(processes, process);
  }
  return FALSE;
}
