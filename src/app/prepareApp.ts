/*
 * Sets up, in one synchronous pass, what the first drawing relies on. The launch screen is held
 * first, so that it stays while the rest is prepared.
 */
import {registerErrorHook} from '@/core/api/clients'
import {enableConsole} from '@/core/environment'
import {errorInterceptor} from '@/core/member/errorInterceptor'
import appIdentity from '@/platform/appIdentity.json'
import {inspector} from '@/platform/inspector/inspector'
import {launchScreen} from '@/platform/launchScreen/launchScreen'
import {scrollFromAnywhere} from '@/ui/list/scrollFromAnywhere'
import {loadFonts} from '@/ui/theme/loadFonts'

import {Monitoring} from './Monitoring'

/** What has to be in place before anything is drawn. */
export function prepareApp() {
  launchScreen.hold()
  loadFonts()
  scrollFromAnywhere()
  if (enableConsole) inspector.connect({name: appIdentity.name})
  registerErrorHook(errorInterceptor)
  // Not awaited, so a slow crash report service can't delay the start. Its failure is already
  // caught inside.
  void Monitoring.initCrashlytics()
}
