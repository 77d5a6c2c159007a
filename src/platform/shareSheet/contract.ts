export type SharedLink = {title: string; url: string}

export type ShareSheet = {
  /** False where there is no sheet to open. A sheet that the member dismisses was opened. */
  open(link: SharedLink): Promise<boolean>
}
