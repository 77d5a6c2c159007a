/*
 * Draws the row of step marks from the shared cell `aRegisterStoreStep`: a numbered circle for the
 * current step, a ring without a number for the others, and lines between them. It takes no props,
 * so a change of that cell is what moves the mark. The current mark fades in when it appears.
 */
import {Fragment, useEffect} from 'react'
import {Animated, StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {HAS_NATIVE_DRIVER} from '@/ui/browserManners'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {useAnimatedNumber} from '@/ui/useAnimatedNumber'
import {View} from '@/ui/View'

import {aRegisterStoreStep, STEPS, type Step} from '../storeRegistrationState'

const FADE_MS = 1500
const FAINT = 0.2
const MARK_SIZE = spacings.space28

export function RegisterStoreStepIndicator() {
  const current = useCellValue(aRegisterStoreStep)

  // The rings carry no number, so the row gets one spoken label, such as "Langkah 2 dari 3".
  return (
    <View
      size="normal"
      row
      aria-label={`Langkah ${current} dari ${STEPS.length}`}
      style={styles.row}
    >
      {STEPS.map((step, index) => (
        <Fragment key={step}>
          {index > 0 && (
            <Image source={images.purpleLine} resizeMode="stretch" style={styles.line} />
          )}
          {step === current ? (
            <CurrentMark step={step} />
          ) : (
            <Icon name="purpleRing" size={MARK_SIZE} />
          )}
        </Fragment>
      ))}
    </View>
  )
}

/**
 * The surrounding fragments are keyed by step, so a new step mounts a new mark and the fade starts
 * again from `FAINT`.
 */
function CurrentMark({step}: {step: Step}) {
  const opacity = useAnimatedNumber(FAINT)

  useEffect(() => {
    const config = {toValue: 1, duration: FADE_MS, useNativeDriver: HAS_NATIVE_DRIVER}
    const fade = Animated.timing(opacity, config)
    fade.start()
    // Ends a fade that is still running when the mark goes away within its 1.5 seconds.
    return () => fade.stop()
  }, [opacity])

  return (
    <Animated.View style={{opacity}}>
      <Icon name="purpleCircle" size={MARK_SIZE} />
      <View style={styles.number}>
        <Text type="fs16fw700White">{step}</Text>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: {width: '83.5%', alignSelf: 'center', alignItems: 'center'},
  line: {flex: 1, height: spacings.space2},
  number: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
})
