import {createContext, runInContext, type Script} from 'node:vm'
import type {Sandbox} from '../../../sandbox/createSandbox.ts'
import {storageOf, type Visitor} from '../../../sandbox/testing/visitors.ts'
import type {AppHandle} from '../../../src/testing/phoneEntry.ts'
import {createExpo} from './expoModules.ts'
import {createReactNativeModules} from './reactNativeModules.ts'
import {createViewTree} from './viewTree.ts'

export type Answer = {status: number; headers: [string, string][]; bytes: Uint8Array}
export type Ask = (url: string, init: RequestInit) => Promise<Answer>

/** The globals that the app's code creates. */
interface AppGlobals {
  RN$AppRegistry: {runApplication: (name: string, options: object) => void}
  appHandle: AppHandle
}
type Callback = (...values: unknown[]) => void
type EventReceiver = {emit: (event: string, value: unknown) => void}

/**
 * Describes an error of the app. `instanceof Error` doesn't recognise it, since the app has its own
 * `Error`.
 */
export function describeFault(fault: unknown) {
  const {stack = fault, componentStack = ''} = Object(fault)
  return [stack, componentStack].map(text => String(text).split('\n', 8).join('\n')).join('')
}

/** Runs the app's code with stand-ins for everything that Android provides. */
export function startPhone(
  release: Script,
  sandbox: Sandbox,
  visitor: Visitor,
  report: (fault: string) => void,
) {
  let isOn = true
  const views = createViewTree(report)
  const receivers = new Map<string, () => EventReceiver>()

  const ask: Ask = async (url, init) => {
    const response = await sandbox.app.request(url, init)
    const bytes = new Uint8Array(await response.arrayBuffer())
    return {status: response.status, headers: [...response.headers], bytes}
  }

  const whileOn =
    <Id>(start: (callback: Callback, ms?: number, ...values: unknown[]) => Id) =>
    (callback: Callback, ms?: number, ...given: unknown[]) =>
      start((...values) => isOn && callback(...values), ms, ...given)

  const globals: Record<string, unknown> = {
    console: {
      ...console,
      log() {},
      warn() {},
      error: (...details: unknown[]) => report(details.map(describeFault).join(' ')),
    },
    setTimeout: whileOn(setTimeout),
    setInterval: whileOn(setInterval),
    setImmediate: whileOn(setImmediate),
    requestAnimationFrame: whileOn(draw => setTimeout(() => draw(performance.now()), 16)),
    clearTimeout,
    clearInterval,
    clearImmediate,
    cancelAnimationFrame: clearTimeout,
    TextEncoder,
    TextDecoder,
    // Makes the app use Node's promises. React Native's own don't report a failure that nobody
    // handles.
    HermesInternal: {hasPromise: () => true},
    expo: createExpo(ask),
    nativeFabricUIManager: views.manager,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, give: () => EventReceiver) =>
      void receivers.set(name, give),
    // For views that were written for React Native's earlier architecture.
    RN$LegacyInterop_UIManager_getConstants: () => ({ViewManagerNames: ['RNCMaskedView']}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({NativeProps: {}}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  }
  globals.global = globals
  globals.nativeModuleProxy = createReactNativeModules({
    globals,
    storage: new Map(Object.entries(storageOf(visitor))),
    ask,
    sendEvent: (name, value) =>
      isOn && receivers.get('RCTDeviceEventEmitter')?.().emit(name, value),
  })

  const context = createContext(globals)
  // Hermes, the engine of phones, lacks these functions. Code that uses them has to fail here too.
  const missing = ['Array.prototype.toSorted', 'Array.fromAsync', 'RegExp.escape']
  for (const name of missing) runInContext(`delete ${name}`, context)
  release.runInContext(context)
  const {RN$AppRegistry, appHandle} = globals as unknown as AppGlobals
  RN$AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}})

  return {...views, app: appHandle, turnOff: () => void (isOn = false)}
}
