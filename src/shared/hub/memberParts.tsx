import {StyleSheet} from 'react-native'

import {Avatar} from '@/ui/picture/Avatar'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import type {TextType} from '@/ui/theme/fonts'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export const MemberAvatar = ({photo, height}: {photo?: string; height?: number}) => (
  <Avatar image={photo ? {uri: photo} : images.illustrationDefaultAvatar} height={height} />
)

export function VerifiedBadge({isTrue}: {isTrue: boolean}) {
  if (!isTrue) return null
  return (
    <View accessible role="img" aria-label="Terverifikasi" marginLeft={spacings.space4}>
      <Icon name="iconVerifiedUser" size={spacings.space20} />
    </View>
  )
}

type NameProps = {name?: string; category?: string; type?: TextType}

/** A name in one line. A long name is cut, but the badge of a verified member stays visible. */
export function MemberName({name, category, type = 'fs16fw700White'}: NameProps) {
  return (
    <View row alignItems="center" style={styles.yielding}>
      <Text type={type} numberOfLines={1} style={styles.yielding}>
        {name}
      </Text>
      <VerifiedBadge isTrue={category === 'Verified User'} />
    </View>
  )
}

const styles = StyleSheet.create({yielding: {flexShrink: 1, maxWidth: '100%'}})
