#pragma once

/* Prints every visible window that has a title, with its process. */
void printTitles(void);
