// Runs before the first paint, so that a window never flashes in the scheme its user did not choose.
try {
  const theme = localStorage.getItem("orvel-voice-companion/theme");
  if (theme === "dark" || theme === "light") document.documentElement.classList.add(theme);
} catch {}
