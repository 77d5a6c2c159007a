/*
 * Draws a horizontal line, one unit high, in the primary colour at 30% opacity.
 */
import {StyleSheet} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {View} from '@/ui/View'

export const Separator = () => <View style={styles.line} />

const styles = StyleSheet.create({line: {height: 1, opacity: 0.3, backgroundColor: colors.primary}})
