/*
 * Leads one visitor through its routes on a single imitated phone, and reports each fault under
 * the route that is open when the fault arrives. For each step, `see` polls until the expected
 * screen is ready, then empties the sandbox's logs so that the next step is judged by its own
 * requests and events.
 */
import {setTimeout as delay} from 'node:timers/promises'
import type {Script} from 'node:vm'
import {createSandbox} from '../../../sandbox/createSandbox.ts'
import type {RemoteValues} from '../../../sandbox/services/remoteConfig.ts'
import type {Visitor} from '../../../sandbox/testing/visitors.ts'
import {wasWrong} from '../../../sandbox/testing/wasWrong.ts'
import {startPhone} from './startPhone.ts'

const LIMIT_MS = 30_000
const QUIET_MS = 50

/** Opens the visitor's routes one after the other on one phone, and returns their number. */
export async function openRoutes(
  release: Script,
  visitor: Visitor,
  switches: RemoteValues,
  report: (route: string, fault: string) => void,
) {
  // The phone's fault callback reads this too, so it has to change before the app is told to open
  // something.
  let open = 'The start'
  const sandbox = createSandbox({remoteConfig: switches})
  const phone = startPhone(release, sandbox, visitor, fault => report(open, fault))
  const {app, screenInFront} = phone

  function whatIsMissing(name: string) {
    // A request without an answer comes first, since it can be the cause of the loading or
    // emptiness below.
    const unanswered = sandbox.requests.find(({status}) => !status)
    if (unanswered) return `No answer came from ${unanswered.path}`
    if (!app.namesInFront().includes(name)) return 'It is not in front'
    if (screenInFront().isLoading) return 'It does not stop loading'
    if (screenInFront().isEmpty) return 'It is empty'
  }

  /**
   * Waits until the screen is drawn and all its requests are answered, then reports what is wrong.
   */
  async function see(name: string) {
    const endMs = performance.now() + LIMIT_MS
    let requestCount: number
    let missing: string | undefined
    do {
      // Counted before the pause, so a request that starts during it causes another round, even
      // when nothing is missing.
      requestCount = sandbox.requests.length
      await delay(QUIET_MS)
      missing = whatIsMissing(name)
    } while ((missing || sandbox.requests.length > requestCount) && performance.now() < endMs)

    if (missing) report(open, missing)
    if (screenInFront().hasFailed) report(open, 'It shows a failure')
    for (const {path, status} of sandbox.requests.splice(0).filter(wasWrong)) {
      report(open, `${path} answered ${status}`)
    }
    for (const {service, name, params} of sandbox.events.splice(0)) {
      if (service === 'crash' && name === 'error') report(open, String(params.stack))
    }
  }

  await see(visitor === 'guest' ? 'BeforeAuthStack' : 'AfterAuthStack')
  const visits = app.visits.filter(each => each.visitor === visitor)
  let tab: (typeof visits)[number]['tab']
  let tabState = app.getState()

  for (const visit of visits) {
    // Visits in a row that share a tab open it once: tabs A, A, B make two openings.
    if (visit.tab && visit.tab !== tab) {
      tab = open = visit.tab
      app.openTab(tab)
      await see(tab)
      tabState = app.getState()
    }
    open = visit.name
    app.open(visit.name)
    await see(visit.name)
    // Goes back to the tab, so that the next route doesn't open on top of this one.
    app.setState(tabState)
  }
  phone.turnOff()
  sandbox.hangUp()
  return visits.length
}
