/*
 * Turns pointer, wheel and double-click events into a zoom state, a swipe distance and page turns.
 * Zooming and moving go through `change`, which measures the picture, applies the step and keeps
 * the result within the frame. One pointer swipes a whole picture or moves a zoomed one; two
 * pointers pinch. The caller has to attach `handlers` to the frame and call `reset` when the page
 * changes.
 */
import {
  useRef,
  useState,
  type MouseEvent,
  type PointerEvent,
  type RefObject,
  type WheelEvent,
} from 'react'

import {fitInto, type Size} from './contract'

/** In pixels from the centre of the frame. */
type Point = {x: number; y: number}
type Zoom = Point & {scale: number}

const CENTRE = {x: 0, y: 0}
/**
 * Scale 1 is the picture fitted into the frame, and also the least zoom allowed.
 */
const WHOLE = {...CENTRE, scale: 1}
const DOUBLE_CLICK_ZOOM = 2.5
const WHEEL_PIXELS_TO_DOUBLE = 300
/** The part of the frame's width that a swipe must cover to turn the page. */
const TURNING_SHARE = 0.15

type Picture = RefObject<HTMLImageElement | null>

/** Lets fingers or a mouse zoom, move and swipe pictures in a browser. */
export function usePointerZoom(picture: Picture, onTurn: (step: number) => void) {
  const [zoom, setZoom] = useState<Zoom>(WHOLE)
  const [swipe, setSwipe] = useState(0)
  const [isHeld, setHeld] = useState(false)
  // The last position of each pressed pointer, by id. It is a ref because updating it needs no
  // render.
  const pointers = useRef(new Map<number, Point>())

  function change(next: (now: Zoom, maxZoom: number) => Zoom) {
    // A broken picture has no image element, so there is nothing to zoom.
    if (!picture.current) return
    const {clientWidth, clientHeight, naturalWidth, naturalHeight} = picture.current
    const frame = {width: clientWidth, height: clientHeight}
    // Some SVG files have no size of their own.
    const own = naturalWidth ? {width: naturalWidth, height: naturalHeight} : frame
    const {drawn, maxZoom} = fitInto(frame, own)
    setZoom(now => keptIn(frame, drawn, next(now, maxZoom)))
  }

  function take(event: PointerEvent) {
    // A touch and the main mouse button both report 0; other buttons are ignored.
    if (event.button !== 0) return
    // With capture, moves and the release still arrive when the pointer leaves the frame.
    event.currentTarget.setPointerCapture(event.pointerId)
    pointers.current.set(event.pointerId, pointOf(event))
    setHeld(true)
    setSwipe(0)
  }

  function move(event: PointerEvent) {
    const from = pointers.current.get(event.pointerId)
    if (!from) return
    const to = pointOf(event)
    pointers.current.set(event.pointerId, to)
    // Compares by identity, which works because `to` is the very object just stored.
    const other = [...pointers.current.values()].find(point => point !== to)

    if (other) {
      // The other finger is the pivot. If the distance grows from 100 to 120, the factor is 1.2.
      const factor = distance(to, other) / distance(from, other)
      change((now, maxZoom) => scaled(now, factor, other, maxZoom))
    } else if (zoom.scale > 1) {
      change(now => ({...now, x: now.x + to.x - from.x, y: now.y + to.y - from.y}))
    } else setSwipe(now => now + to.x - from.x)
  }

  function release(event: PointerEvent) {
    pointers.current.delete(event.pointerId)
    setHeld(pointers.current.size > 0)
    setSwipe(0)
    // Dragging left gives a negative swipe and a positive step. In a frame 400 wide the limit is
    // 60, so -80 turns to the next picture and -50 springs back.
    if (Math.abs(swipe) > event.currentTarget.clientWidth * TURNING_SHARE) onTurn(-Math.sign(swipe))
  }

  function zoomAt(event: MouseEvent, factor: number) {
    const point = pointOf(event)
    change((now, maxZoom) => scaled(now, factor, point, maxZoom))
  }

  return {
    zoom,
    swipe,
    isHeld,
    // Drops the offset first, so zooming by key stays centred.
    zoomBy: (factor: number) =>
      change((now, maxZoom) => scaled({...now, ...CENTRE}, factor, CENTRE, maxZoom)),
    reset: () => setZoom(WHOLE),
    handlers: {
      onPointerDown: take,
      onPointerMove: move,
      onPointerUp: release,
      onPointerCancel: release,
      // Scrolling up by 300 doubles the scale, and down by 300 halves it.
      onWheel: (event: WheelEvent) => zoomAt(event, 2 ** (-event.deltaY / WHEEL_PIXELS_TO_DOUBLE)),
      // A factor of 0 is raised to scale 1 in `scaled`, which shows the whole picture again.
      onDoubleClick: (event: MouseEvent) => zoomAt(event, zoom.scale > 1 ? 0 : DOUBLE_CLICK_ZOOM),
    },
  }
}

function pointOf({clientX, clientY, currentTarget}: MouseEvent): Point {
  const {left, top, width, height} = currentTarget.getBoundingClientRect()
  // Measured from the centre because CSS scales an element about its centre by default.
  return {x: clientX - left - width / 2, y: clientY - top - height / 2}
}

/**
 * The minimum of 1 prevents a division by zero when two fingers meet.
 */
const distance = (a: Point, b: Point) => Math.max(1, Math.hypot(a.x - b.x, a.y - b.y))
const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value))

/** Zooms in or out. The point of the picture under `pivot` stays where it is. */
function scaled(zoom: Zoom, factor: number, pivot: Point, maxZoom: number): Zoom {
  const scale = clamp(zoom.scale * factor, 1, maxZoom)
  // Uses the limited scale, so a picture already at its greatest zoom doesn't drift. Going from 1
  // to 2.5 with the pivot at x = 100 moves x from 0 to 100 - 100 * 2.5 = -150.
  const growth = scale / zoom.scale
  return {scale, x: pivot.x + (zoom.x - pivot.x) * growth, y: pivot.y + (zoom.y - pivot.y) * growth}
}

/** Lets a picture be moved only until its edge meets the edge of the frame. */
function keptIn(frame: Size, drawn: Size, {scale, x, y}: Zoom): Zoom {
  // A picture drawn 300 wide at scale 2 in a frame of 400 may move 100 each way. One narrower than
  // the frame has no slack and stays centred.
  const slackX = Math.max(0, drawn.width * scale - frame.width) / 2
  const slackY = Math.max(0, drawn.height * scale - frame.height) / 2
  return {scale, x: clamp(x, -slackX, slackX), y: clamp(y, -slackY, slackY)}
}
