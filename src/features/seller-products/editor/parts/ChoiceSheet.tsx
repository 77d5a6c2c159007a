/*
 * Shows a modal sheet for one choice, which holds a spinner, a failure with a retry, or the radio
 * list, depending on how far `choices` has got. A confirmed row goes to `onChosen`, and then the
 * sheet asks its owner to close it, since `visible` belongs to the owner.
 */
import type {Fetched} from '@/core/query/useFetched'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {ModalView} from '@/ui/modal/ModalView'

import type {Choice} from '../types'
import {RadioSelectList} from './RadioSelectList'

type Props = {
  title: string
  visible: boolean
  choices: Fetched<Choice[]>
  selected?: Choice
  onChosen: (choice: Choice) => void
  onClose: () => void
}

export function ChoiceSheet({title, visible, choices, selected, onChosen, onClose}: Props) {
  function choose(choice: Choice) {
    onChosen(choice)
    onClose()
  }

  return (
    <ModalView separator visible={visible} headerText={title} onRequestClose={onClose}>
      {choices.status === 'loading' ? (
        <Spinner />
      ) : choices.status === 'failed' ? (
        <LoadFailure text={choices.message} onRetry={choices.reload} />
      ) : (
        <RadioSelectList
          title={title}
          data={choices.data ?? []}
          selected={selected}
          onPress={choose}
        />
      )}
    </ModalView>
  )
}
