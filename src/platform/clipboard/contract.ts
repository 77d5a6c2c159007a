export type Clipboard = {
  /**
   * Safari allows this only right after a press. For a text that is not known by then, pass a
   * promise.
   */
  setText(text: string | Promise<string>): Promise<void>
}
