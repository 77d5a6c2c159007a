export type MediaKind = 'photo' | 'video'
export type Size = {width: number; height: number}

/** A picture or video on the device, ready to be shown by its `uri` and to be uploaded. */
export type PickedFile = Size & {
  /** Tells the file apart from a picture that the server already has. */
  isNew: true
  uri: string
  /** Always with an extension in lower case. */
  name: string
  /** The MIME type. */
  type: string
  /** The size of the file at `uri`, after any scaling down. */
  sizeBytes: number
}

export type PickOptions = {
  /** Photos are scaled down to fit this, keeping their proportions. A GIF or video never is. */
  bound?: Size
  /** Called once if any of the chosen files can't be read. The pick still returns the others. */
  onUnreadable?: () => void
}

export type CameraOptions = {
  kind?: MediaKind
  /** Called when the camera fails, for example for lack of permission or storage. */
  onCameraFailed?: () => void
}

/** No method rejects. If the member cancels or the pick fails, the list is empty. */
export type MediaPicker = {
  /** By default, one photo. */
  fromGallery(
    options?: PickOptions & {kind?: MediaKind | 'mixed'; limit?: number},
  ): Promise<PickedFile[]>
  /**
   * Asks for the camera permission if it is missing. A phone also saves the photo or video to its
   * gallery.
   */
  fromCamera(options?: PickOptions & CameraOptions): Promise<PickedFile[]>
  /** Asks for the camera permission in advance. */
  askForCamera(): Promise<void>
}
