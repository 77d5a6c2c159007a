export type SharedLink = {title: string; url: string}

export type ShareSheet = {
  /**
   * Resolves to false if there is no sheet to open. A sheet that the member dismisses counts as
   * opened.
   */
  open(link: SharedLink): Promise<boolean>
}
