/*
 * Hands the error of a real failed query to the Jest environment's `test_done` handler, which is
 * expected to shorten it in place.
 */
import {render, screen} from '@testing-library/react-native'

import {Text} from '@/ui/Text'

const Environment = jest.requireActual('../../scripts/jest/environment')

test('a failed query reports what is missing and where, without the elements on screen', async () => {
  await render(<Text>Ada</Text>)
  const errors: unknown[] = []
  try {
    screen.getByText('Hilang')
  } catch (error) {
    errors.push(error)
  }
  Environment.prototype.handleTestEvent.call({global: {}}, {name: 'test_done', test: {errors}})

  // A stack line of this file must follow the message directly, so no element tree fits between.
  expect(errors).toMatchObject([{stack: expect.stringMatching(/: Hilang\n +at .*failureReport/)}])
})
