/*
 * Draws one variation as a card with its first picture, name, labels, price and stock. It only
 * reports presses: the parent decides what they do and whether deleting is offered. An entry keeps
 * its amounts as strings, so they are turned into numbers here before they are formatted.
 */
import {StyleSheet} from 'react-native'

import {pictureUri} from '@/core/format/files'
import {toCurrency} from '@/core/format/money'
import {BadgeRow} from '@/shared/product/badges'
import {Button} from '@/ui/buttons/Button'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {StockStatusBadge} from '../../StockStatusBadge'
import {EditorCard} from '../parts/layout'
import {SlotPicture} from '../parts/SlotPicture'
import type {VariationEntry} from '../types'

type Props = {
  item: VariationEntry
  /**
   * Counted from 0, while the title counts from 1.
   */
  index: number
  /**
   * If false, the delete button is left out rather than greyed. The change button then fills the
   * row, since both have a flex of 1.
   */
  deletable: boolean
  onPressDelete: () => void
  onPressChange: () => void
}

export function VariationCard({item, index, deletable, onPressDelete, onPressChange}: Props) {
  // An empty stock becomes 0, so the card says "Stock : 0" and the badge still gets a number. The
  // price is cut, not rounded: '1500.75' is shown as 1500.
  const stock = Number(item.stock)

  return (
    <EditorCard title={`Variasi ${index + 1}`}>
      <View row gap={spacings.space12}>
        <SlotPicture uri={pictureUri(item.image[0]?.file)} />
        <View flex gap={spacings.space4}>
          <Text numberOfLines={2} type="fs16fw600White">
            {item.name}
          </Text>
          {(item.instant || item.tenMinutes) && (
            <BadgeRow isInstant={item.instant} isKilat={item.tenMinutes} />
          )}
          <Text type="fs16fw700Primary">{toCurrency(Math.trunc(Number(item.price)))}</Text>
          <View row wrap alignItems="center" gap={spacings.space8}>
            <Text type="fs14fw500DarkGrey">{`Stock : ${stock}`}</Text>
            <StockStatusBadge stock={stock} />
          </View>
        </View>
      </View>
      <View row gap={spacings.space10}>
        {deletable && (
          <Button
            preset="button40RedBorder"
            text="Hapus Variasi"
            onPress={onPressDelete}
            style={styles.button}
          />
        )}
        <Button
          preset="button40whiteBorder"
          text="Ubah Variasi"
          onPress={onPressChange}
          style={styles.button}
        />
      </View>
    </EditorCard>
  )
}

const styles = StyleSheet.create({button: {flex: 1}})
