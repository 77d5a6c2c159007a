import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {CleanTextField} from './CleanTextField'
import {LINK_NAMES, type LinkName, type SocialLinks} from './socialLinks'

const ROWS: Record<LinkName, {icon: ImageKey; placeholder: string}> = {
  website: {icon: 'iconSocmedWebsite', placeholder: 'Masukkan URL Situs Web Anda'},
  instagram: {icon: 'iconSocmedInstagram', placeholder: 'Masukkan URL Profil Instagram Anda'},
  telegram: {icon: 'iconSocmedTelegram', placeholder: 'Masukkan URL Profil Telegram Anda'},
  facebook: {icon: 'iconSocmedFacebook', placeholder: 'Masukkan URL Profil Facebook Anda'},
}

type Props = {
  links: SocialLinks | undefined
  /** Gets only the link that was edited. */
  onChange: (edit: SocialLinks) => void
}

export function SocialMediaInputs({links, onChange}: Props) {
  return (
    <View gap={spacings.space8}>
      <Text type="fs14fw600DarkGrey">
        Social Media (Min. input 1 social media)<Text type="fs14fw600Red"> *</Text>
      </Text>
      <View style={styles.frame}>
        {LINK_NAMES.map((name, index) => (
          <SocialMediaInputRow
            key={name}
            {...ROWS[name]}
            isTop={index === 0}
            defaultValue={links?.[name] ?? ''}
            onChangeText={link => onChange({[name]: link || null})}
          />
        ))}
      </View>
    </View>
  )
}

type RowProps = {
  isTop: boolean
  icon: ImageKey
  placeholder: string
  defaultValue: string
  onChangeText: (link: string) => void
}

function SocialMediaInputRow({isTop, icon, ...field}: RowProps) {
  return (
    <View row style={[styles.row, !isTop && styles.ruled]}>
      <Icon name={icon} size={spacings.space24} />
      <View flex>
        <CleanTextField
          {...field}
          transparent
          removeBorder
          keyboardType="url"
          inputStyle={styles.input}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {borderWidth: spacings.space3, borderRadius: radius.round7, borderColor: colors.textField},
  row: {alignItems: 'center', paddingLeft: spacings.space12},
  ruled: {borderTopWidth: spacings.space2, borderColor: colors.textField},
  input: {paddingHorizontal: spacings.space10},
})
