import {readdirSync} from 'node:fs'

import {openRoute} from '@/core/navigation/openRoute'
import {perform, renderApp} from '@/testing/renderApp'
import {routeGroups} from '@/testing/routeGroups'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {SPOILINGS} from '../../../sandbox/frame/spoil.ts'
import {mainTabs} from '../tabs/tabTable'

const sandbox = setUpSandbox()

test('every group of routes has its file', () => {
  expect(readdirSync(__dirname)).toEqual(expect.arrayContaining(routeGroups.map(({file}) => file)))
})

// Some requests are sent only at the start, such as those for the member's own records. The tests
// of single routes reopen screens without a new start, so only this test spoils the answers to
// these requests.
test.each(SPOILINGS)('the app starts and opens its tabs on answers with %s', async spoil => {
  sandbox.fail({path: '*', spoil})
  await renderApp({as: 'seller'})
  await answersDrawn(sandbox)

  for (const tab of mainTabs) {
    await perform(() => openRoute(tab.name))
    await answersDrawn(sandbox)
  }
})
