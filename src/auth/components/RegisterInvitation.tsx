/*
 * Puts a question and a link on one centred row, which wraps if it is too narrow for both. The
 * space after the question keeps them apart.
 */
import {TextLink} from '@/ui/buttons/TextLink'
import {Text} from '@/ui/Text'
import {View} from '@/ui/View'

type Props = {question: string; linkText: string; onPress: () => void}

/** A line such as "Belum memiliki akun? Buat akun". */
export function RegisterInvitation({question, linkText, onPress}: Props) {
  return (
    <View row wrap alignItems="center" justifyContent="center">
      <Text type="fs16fw500DarkGrey">{`${question} `}</Text>
      <TextLink underline type="fs16fw700White" text={linkText} onPress={onPress} />
    </View>
  )
}
