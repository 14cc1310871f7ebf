type Follower = () => void;

let followers: readonly Follower[] = [];

/** Names everything that depends on the application's state, in the order in which it follows a change. */
export function followAppState(inOrder: readonly Follower[]): void {
  followers = inOrder;
}

/** Run after every change that the tray shows. Whoever depends on the application's state follows here, at once. */
export function onAppStateChanged(): void {
  for (const follow of followers) follow();
}
