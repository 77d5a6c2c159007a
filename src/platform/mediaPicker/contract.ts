export type MediaKind = 'photo' | 'video'
export type Size = {width: number; height: number}

/** A picture or video on the device, ready to be shown by its `uri` and to be uploaded. */
export type PickedFile = Size & {
  /** Tells it from what the server already has. */
  isNew: true
  uri: string
  /** With its extension, in lower case. */
  name: string
  /** The MIME type. */
  type: string
  /** Of the file at `uri`, so after scaling. */
  sizeBytes: number
}

export type PickOptions = {
  /** Photos are scaled down to fit this, keeping their proportions. A GIF or video never is. */
  bound?: Size
  /** Called, once, when a chosen file could not be read. The pick gives the others. */
  onUnreadable?: () => void
}

export type CameraOptions = {
  kind?: MediaKind
  /** Called when the camera or, up to Android 9, the storage is not allowed, and when the phone is full. */
  onNoShot?: () => void
}

/** A pick that is cancelled, not allowed or unreadable gives no files; none rejects. */
export type MediaPicker = {
  /** One photo, unless told otherwise. */
  fromGallery(
    options?: PickOptions & {kind?: MediaKind | 'mixed'; limit?: number},
  ): Promise<PickedFile[]>
  /** Asks for the permission where it is missing. A phone also keeps the shot among its photos. */
  fromCamera(options?: PickOptions & CameraOptions): Promise<PickedFile[]>
  /** For a screen that asks ahead of the first picture. */
  askForCamera(): Promise<void>
}
