/*
 * Checks that the entries of `routeGroups` have their files in this folder, and that the app gets
 * through its start and its main tabs while the sandbox spoils its answers.
 */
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
  // `arrayContaining` lets the folder hold other files too, such as this one.
  expect(readdirSync(__dirname)).toEqual(expect.arrayContaining(routeGroups.map(({file}) => file)))
})

// Only this test spoils the answers to requests that are sent at the app's start.
test.each(SPOILINGS)('the app starts and opens its tabs on answers with %s', async spoil => {
  // Has to come before `renderApp`, or the first requests would get unspoilt answers.
  sandbox.fail({path: '*', spoil})
  await renderApp({as: 'seller'})
  await answersDrawn(sandbox)

  for (const tab of mainTabs) {
    await perform(() => openRoute(tab.name))
    await answersDrawn(sandbox)
  }
})
