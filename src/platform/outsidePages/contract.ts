/** A picture or a video comes without its `text`, and a long page without its end. */
export type OutsidePage = {contentType: string; text: string}

/** Other people's pages, asked for without anything that tells who the member is. */
export type OutsidePages = {
  /** Takes any HTTP status. Rejects when the page has not been read within the time limit. */
  read(url: string, timeLimitMs: number): Promise<OutsidePage>
}
