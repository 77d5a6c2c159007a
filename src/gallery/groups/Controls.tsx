/*
 * Shows collapsible sections, progress bars and the controls of a video player. No video plays
 * here: local state stands in for the player, and a sample product's picture lies behind the
 * controls.
 */
import {useState} from 'react'

import {showSnackbar} from '@/core/snackbar'
import {pictureOf} from '@/shared/product/productFacts'
import {Progressbar} from '@/ui/feedback/Progressbar'
import {Accordion, AccordionGroup} from '@/ui/layout/Accordion'
import {MediaControl} from '@/ui/media/MediaControl'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {Specimen, Specimens} from '../Specimen'
import {useSampleProducts} from '../useSampleProducts'

/**
 * Each text is the key, id and title of its section, so no two may be equal.
 */
const WAYS = ['ATM', 'Mobile Banking', 'Internet Banking untuk nasabah perorangan dan perusahaan']

export function Controls() {
  // Changed by the play button alone. It switches the look of the controls and starts no clock.
  const [isPlaying, setPlaying] = useState(false)
  // Begins at 65 of the 200 seconds, about a third of the way. The position moves when one seeks,
  // not while the state is 'playing'.
  const [positionSeconds, setPositionSeconds] = useState(65)
  // The first row may be missing until the products have loaded, so the picture falls back to an
  // empty product.
  const {rows} = useSampleProducts(24)

  return (
    <Specimens>
      <Specimen title="Collapsible sections">
        <AccordionGroup>
          {WAYS.map(way => (
            <Accordion
              key={way}
              id={way}
              title={way}
              customBackgroundColor={colors.backgroundImage}
            >
              <Text type="fs14fw500White" style={{padding: spacings.space16}}>
                Pilih menu Transfer, lalu masukkan nomor Virtual Account.
              </Text>
            </Accordion>
          ))}
        </AccordionGroup>
      </Specimen>
      <Specimen title="Progress">
        <Progressbar progress={0} />
        <Progressbar progress={0.4} />
        <Progressbar progress={1} color={colors.primaryPurple} />
      </Specimen>
      <Specimen title="Video controls">
        <View height={spacings.space200}>
          <Image source={{uri: pictureOf(rows[0] ?? {})}} resizeMode="cover" />
          <MediaControl
            state={isPlaying ? 'playing' : 'paused'}
            positionSeconds={positionSeconds}
            durationSeconds={200}
            onPlayPause={() => setPlaying(!isPlaying)}
            onSeek={setPositionSeconds}
            onFullScreen={() => showSnackbar('Layar penuh')}
          />
        </View>
      </Specimen>
    </Specimens>
  )
}
