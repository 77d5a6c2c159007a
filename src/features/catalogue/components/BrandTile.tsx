/*
 * Shows a brand as its logo above its name, and opens the brand's page on a tap. The label and the
 * route's parameters come from the same `brandOption` result, so they can't differ.
 */
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import type {BrandRecord} from '../api/types'
import {brandOption} from '../rules'
import {BrandLogo} from './BrandLogo'

export function BrandTile({brand}: {brand: BrandRecord}) {
  const {id, name} = brandOption(brand)

  return (
    <Pressable
      testID="brandTileTI"
      onPress={() => openRoute('BrandDetail', {brandId: id, brandName: name})}
      style={styles.tile}
    >
      <BrandLogo brand={brand} />
      <Text center type="fs12fw700DarkGrey" numberOfLines={2}>
        {name}
      </Text>
    </Pressable>
  )
}

/**
 * The tile has a set width but shrinks to its cell when the column is narrower.
 */
const styles = StyleSheet.create({
  tile: {
    width: spacings.space80,
    maxWidth: '100%',
    alignSelf: 'center',
    alignItems: 'center',
    gap: spacings.space8,
    paddingTop: spacings.space12,
  },
})
