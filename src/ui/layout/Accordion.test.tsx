/*
 * Presses the titles of two grouped sections and checks whose content is drawn after each press.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {Text} from '../Text'
import {Accordion, AccordionGroup} from './Accordion'

test('a group keeps at most one section open', async () => {
  await render(
    <AccordionGroup>
      {['ATM', 'Bank'].map((title, id) => (
        <Accordion key={id} id={id} title={title}>
          <Text>Cara {title}</Text>
        </Accordion>
      ))}
    </AccordionGroup>,
  )
  await fireEvent.press(screen.getByText('ATM'))
  // `getByText` throws if several elements match, so this also proves that the other section is
  // closed.
  expect(screen.getByText(/Cara/)).toHaveTextContent('Cara ATM')
  await fireEvent.press(screen.getByText('Bank'))
  expect(screen.getByText(/Cara/)).toHaveTextContent('Cara Bank')
  await fireEvent.press(screen.getByText('Bank'))
  expect(screen.queryByText(/Cara/)).toBeNull()
})
