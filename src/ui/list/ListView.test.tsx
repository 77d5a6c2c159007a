/*
 * Tests `ListView` together with the real `usePagedList`; only the requests are replaced, by
 * answers given in advance. Each test lets one page fail, checks what stays on screen, and presses
 * "Coba Lagi" to use up the next answer.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {queryClient} from '@/core/query/queryClient'
import {usePagedList} from '@/core/query/usePagedList'

import {Text} from '../Text'
import {ListView} from './ListView'

jest.useFakeTimers()
// Both tests use the key `['games']`, so pages left in the cache would show up in the next test.
afterEach(() => queryClient.clear())

/**
 * Draws a list whose requests get these answers in turn: `undefined` fails, and after the last one
 * all pages are empty. The returned function lists the requested pages.
 */
async function renderList(...answers: (string[] | undefined)[]) {
  const fetchPage = jest.fn(async (page: number) => {
    // The length is checked first, because `shift` gives `undefined` both for a planned failure
    // and for a list that has run out.
    const data = answers.length > 0 ? answers.shift() : []
    return data && {status: true, message: '', data, page: page + 1}
  })

  function Games() {
    const list = usePagedList({key: ['games'], fetchPage})
    return (
      <ListView
        list={list}
        header={<Text>Game</Text>}
        empty={<Text>Kosong</Text>}
        renderItem={row => <Text>{row}</Text>}
      />
    )
  }

  await render(<Games />)
  // Reads the calls when it is called, so later requests count too. `flat` turns [[1], [2]] into
  // [1, 2].
  return () => fetchPage.mock.calls.flat()
}

test('a failed first page keeps the header and can be asked for again', async () => {
  await renderList(undefined)
  const retry = await screen.findByText('Coba Lagi')
  expect(screen.getByText('Game')).toBeOnTheScreen()
  expect(screen.queryByText('Kosong')).toBeNull()

  // The answers are used up, so this request gets an empty page and the list counts as loaded.
  await fireEvent.press(retry)
  expect(await screen.findByText('Kosong')).toBeOnTheScreen()
})

test('a failed further page keeps the rows and waits to be asked for again', async () => {
  const askedPages = await renderList(['Catur'], undefined, ['Congklak'])
  const retry = await screen.findByText('Coba Lagi')
  expect(screen.getByText('Catur')).toBeOnTheScreen()
  // Page 2 was asked for without scrolling, and just once: its failure starts no further request.
  expect(askedPages()).toEqual([1, 2])

  await fireEvent.press(retry)
  expect(await screen.findByText('Congklak')).toBeOnTheScreen()
  expect(screen.queryByText('Coba Lagi')).toBeNull()
})
