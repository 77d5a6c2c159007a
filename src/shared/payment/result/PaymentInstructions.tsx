/*
 * Turns the payment instructions of a confirmation record into a group of folding sections. The
 * texts come as one description per way to pay, and `instructionSteps` splits each into the steps
 * that are drawn as separate lines.
 */
import {StyleSheet} from 'react-native'

import {Accordion, AccordionGroup} from '@/ui/layout/Accordion'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {instructionSteps} from '../rules'
import type {PaymentConfirmationRecord} from '../types'

type Props = {instructions: PaymentConfirmationRecord['payment_instruction']}

/** The ways to pay, each folded under its name. At most one is open. */
export function PaymentInstructions({instructions}: Props) {
  return (
    <AccordionGroup>
      {instructions.map((instruction, position) => {
        const name = instruction.payment_instruction_name
        // The position keeps ids apart when two ways to pay share a name: two called "ATM" at the
        // top of the list become "ATM-0" and "ATM-1". Equal ids would also mean equal React keys.
        const id = `${name}-${position}`
        return (
          <Accordion
            key={id}
            id={id}
            title={name}
            defaultText="fs14fw600White"
            style={styles.title}
          >
            <View gap={spacings.space4} marginBottom={spacings.space8}>
              {instructionSteps(instruction.payment_instruction_description).map(step => (
                <Text key={step} type="fs14fw500DarkGrey">
                  {step}
                </Text>
              ))}
            </View>
          </Accordion>
        )
      })}
    </AccordionGroup>
  )
}

const styles = StyleSheet.create({
  title: {paddingHorizontal: 0, minHeight: spacings.space44},
})
