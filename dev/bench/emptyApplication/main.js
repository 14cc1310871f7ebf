import { app, BrowserWindow, protocol } from "electron";

// The least that shows a page: what any start costs, whatever the application does.
await Promise.resolve();
app.whenReady().then(() => {
  const headers = { "content-type": "text/html" };
  protocol.handle("app", () => new Response("<title>Empty</title>.", { headers }));
  for (let windows = Number(process.env.WINDOWS ?? 1); windows > 0; windows--) {
    new BrowserWindow({ width: 1150, height: 750 }).loadURL("app://pages/index.html");
  }
});
