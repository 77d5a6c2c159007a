/**
 * One version of a native view. For each change, React copies views and hands over a whole new
 * tree.
 */
interface ViewNode {
  type: string
  props: Record<string, unknown>
  children: ViewNode[]
  /** React's own object for this view. Each event carries it, to say which view is meant. */
  element: object
}
type SendEvent = (element: object, type: string, event: object) => void
type Tell = (...sizes: number[]) => void

const WIDTH = 390
const HEIGHT = 844

/** There is no layout here, so every view is as large as the screen. */
export const measuring = {
  measure: (_node: unknown, tell: Tell) => tell(0, 0, WIDTH, HEIGHT, 0, 0),
  measureInWindow: (_node: unknown, tell: Tell) => tell(0, 0, WIDTH, HEIGHT),
  measureLayout: (_node: unknown, _parent: unknown, _fail: unknown, tell: Tell) =>
    tell(0, 0, WIDTH, HEIGHT),
}

/**
 * Imitates Android's views. Keeps what React draws, and sends the events that a real view sends
 * after it is first drawn.
 */
export function createViewTree(report: (fault: string) => void) {
  let sendEvent: SendEvent = () => {}
  let top: ViewNode[] = []
  const knownElements = new WeakSet<object>()

  function sendFirstEvents({type, props, element}: ViewNode) {
    knownElements.add(element)
    const layout = {x: 0, y: 0, width: WIDTH, height: HEIGHT}
    setTimeout(() => {
      if (props.onLayout) sendEvent(element, 'topLayout', {layout})
      if (type === 'RNCWebView') sendEvent(element, 'topLoadingFinish', {loading: false})
    })
  }

  function inspect(node: ViewNode, parent?: ViewNode) {
    if (!knownElements.has(node.element)) sendFirstEvents(node)
    // Android can't draw a text outside of a `Text`, and a release build doesn't report it.
    if (node.type === 'RCTRawText' && !parent?.type.includes('Text')) {
      report(`"${String(node.props.text)}" lies in a ${parent?.type}, outside of any text`)
    }
    for (const child of node.children) inspect(child, node)
  }

  const changed = (node: ViewNode, props: object) => ({...node, props: {...node.props, ...props}})
  const manager = {
    ...measuring,
    createNode: (
      _tag: number,
      type: string,
      _root: number,
      props: object | null,
      element: object,
    ) => ({
      type,
      props: props ?? {},
      element,
      children: [],
    }),
    cloneNodeWithNewProps: changed,
    cloneNodeWithNewChildren: (node: ViewNode) => ({...node, children: []}),
    cloneNodeWithNewChildrenAndProps: (node: ViewNode, props: object) => ({
      ...changed(node, props),
      children: [],
    }),
    appendChild: (parent: ViewNode, child: ViewNode) => void parent.children.push(child),
    createChildSet: (): ViewNode[] => [],
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot(_root: number, children: ViewNode[]) {
      top = children
      for (const child of children) inspect(child)
    },
    registerEventHandler: (handler: SendEvent) => void (sendEvent = handler),
    dispatchCommand() {},
    setIsJSResponder() {},
    setNativeProps() {},
    unstable_DefaultEventPriority: 32,
    unstable_getCurrentEventPriority: () => 32,
  }

  const buttons = (label: string) =>
    allIn(frontOf(top)).filter(({props}) => props.accessibilityLabel === label)

  /**
   * Taps the last button with this label. `timestamp` is the moment of the touch, by Android's
   * clock.
   */
  function tap(label: string, timestamp: number) {
    const element = buttons(label).at(-1)?.element
    if (!element) return
    const touch = {identifier: 0, timestamp, pageX: 1, pageY: 1, locationX: 1, locationY: 1}
    const changed = {...touch, changedTouches: [touch]}
    sendEvent(element, 'topTouchStart', {...changed, touches: [touch]})
    sendEvent(element, 'topTouchEnd', {...changed, touches: []})
  }

  return {
    manager,
    screenInFront: () => describe(frontOf(top)),
    countButtons: (label: string) => buttons(label).length,
    tap,
  }
}

/** The content of the innermost visible screen, or everything if no screen is visible. */
function frontOf(nodes: ViewNode[]): ViewNode[] {
  const screen = screensIn(nodes).findLast(({props}) => props.activityState !== 0)
  return screen ? frontOf(screen.children) : nodes
}

const screensIn = (nodes: ViewNode[]): ViewNode[] =>
  nodes.flatMap(node => (node.type === 'RNSScreen' ? node : screensIn(node.children)))

const allIn = (nodes: ViewNode[]): ViewNode[] =>
  nodes.flatMap(node => [node, ...allIn(node.children)])

function describe(nodes: ViewNode[]) {
  const all = allIn(nodes)
  return {
    isEmpty: !all.some(({type}) => /RawText|ExpoImage/.test(type)),
    isLoading: all.some(({props}) => /^(shimmer|spinner)TI$/.test(String(props.testID))),
    hasFailed: all.some(({props}) => props.text === 'Coba Lagi'),
  }
}
