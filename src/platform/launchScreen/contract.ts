export type LaunchScreen = {
  /** Keeps the launch screen up until `hide`. Call it while the app's code loads. */
  hold(): void
  /** Fades it out. Never fails. */
  hide(): void
}
