/** Calls back at once and whenever the user comes to the window, until the answered function is called. */
export function onEachVisit(callback: () => void): () => void {
  const onVisibilityChange = () => {
    if (!document.hidden) callback();
  };
  callback();
  window.addEventListener("focus", callback);
  document.addEventListener("visibilitychange", onVisibilityChange);
  return () => {
    window.removeEventListener("focus", callback);
    document.removeEventListener("visibilitychange", onVisibilityChange);
  };
}
