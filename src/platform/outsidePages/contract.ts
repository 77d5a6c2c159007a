/** `text` is empty for a picture or a video, and a long page is cut off. */
export type OutsidePage = {contentType: string; text: string}

/** Reads pages of other websites, for link previews. The request tells nothing about the member. */
export type OutsidePages = {
  /** Accepts any HTTP status. Rejects if the page can't be read within the time limit. */
  read(url: string, timeLimitMs: number): Promise<OutsidePage>
}
