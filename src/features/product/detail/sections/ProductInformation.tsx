/*
 * Lists a product's facts in rows of icon, label and value, with notices around them.
 * `ProductInformation` puts a notice on top when the store is closed, and below the rows a box
 * about ten-minute delivery if the product has that label. The processing time is the one value
 * that is chosen by case, in `ProcessingTime`; the others are printed as the server's texts.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {isInstantProduct} from '@/shared/product/productFacts'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images, type ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ProductDetailRecord} from '../productDetailApi'
import {hasKilatLabel} from '../rules'

type Props = {product: ProductDetailRecord}

export function ProductInformation({product}: Props) {
  // The status is compared as a string, so any value other than '1' brings up the notice, a
  // missing one included.
  return (
    <View style={styles.section}>
      {product.store_status !== '1' && <ClosedStoreNotice />}
      <Text role="heading" type="fs16fw700White">
        Informasi Produk :
      </Text>
      <Row icon="iconBrandDetail" label="Brand">
        <Text right type="fs14fw700Primary">
          {product.brand_name}
        </Text>
      </Row>
      <Row icon="iconBox" label="Stok">
        <Text right type="fs14fw700White">
          {product.variation_stock_text}
        </Text>
      </Row>
      <Row icon="iconPriceTag" label="Minimal Order">
        <Text right type="fs14fw700White">
          {product.min_order_text}
        </Text>
      </Row>
      <Row icon="iconFire" label="Waktu Proses">
        <ProcessingTime product={product} />
      </Row>
      <Row icon="iconMeasurement" label="Tingkat Keberhasilan">
        <Text right type="fs14fw700White">{`${product.tingkat_keberhasilan_text}%`}</Text>
      </Row>
      {hasKilatLabel(product) && (
        <View style={[styles.box, styles.raised]}>
          <Image source={images.tenMinutesBlue} style={styles.badge} />
          <Text wrap type="fs14fw500White">
            Produk diterima dalam 10 menit. Jika tidak, kamu bisa ajukan pembatalan.
          </Text>
        </View>
      )}
      <View style={[styles.box, styles.bordered]}>
        <Icon name="iconShield" size={spacings.space22} />
        <Text wrap type="fs14fw600White">
          Transaksi Terjamin 100% Aman.
        </Text>
      </View>
    </View>
  )
}

/**
 * Only informs the shopper: it tells them to use the wishlist until the store opens again, and the
 * rest of the section is still drawn below it.
 */
function ClosedStoreNotice() {
  return (
    <View style={styles.closed}>
      <Text type="fs16fw700TextWarning">Toko Sedang Libur</Text>
      <Text type="fs14fw500White">
        Tenang, kamu bisa menambahkan product ini kedalam wishlit dan membelinya saat toko sudah
        buka.
      </Text>
    </View>
  )
}

/**
 * The three columns take 6%, 39% and 55%, which fill the row exactly, so a change to one must be
 * made up in another. Fixed shares keep the values of all rows aligned whatever the length of
 * their labels.
 */
function Row({icon, label, children}: {icon: ImageKey; label: string; children: ReactNode}) {
  return (
    <View style={styles.row}>
      <View width="6%">
        <Icon name={icon} size={spacings.space14} />
      </View>
      <Text type="fs14fw500DarkGrey" style={styles.label}>
        {label}
      </Text>
      <View width="55%" alignItems="flex-end">
        {children}
      </View>
    </View>
  )
}

/**
 * The order decides for a product that is both instant and kilat: it gets the instant badge here,
 * while the box about ten minutes still appears further down, because that depends on the label
 * alone.
 */
function ProcessingTime({product}: Props) {
  if (isInstantProduct(product)) {
    // The badges are pictures without text, so each has its own test id to tell them apart.
    return <Image testID="instantTimeTI" source={images.badgeInstant} style={styles.badge} />
  }
  if (hasKilatLabel(product)) {
    return <Image testID="kilatTimeTI" source={images.tenMinutesBlue} style={styles.badge} />
  }
  // With neither badge, the service time is put into a sentence: '2 jam' becomes "± 2 jam pesanan
  // diproses".
  return <Text right type="fs14fw700Primary">{`± ${product.service_time} pesanan diproses`}</Text>
}

/**
 * `badge` is shared by the processing time and the ten-minute box, so a new size changes both.
 */
const styles = StyleSheet.create({
  section: {
    gap: spacings.space8,
    padding: spacings.space16,
    borderTopWidth: spacings.space3,
    borderColor: colors.backgroundImage,
  },
  row: {flexDirection: 'row', alignItems: 'center', minHeight: spacings.space20},
  label: {width: '39%'},
  badge: {width: spacings.space66, height: spacings.space20},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    marginTop: spacings.space4,
    padding: spacings.space10,
    borderRadius: radius.round8,
  },
  raised: {backgroundColor: colors.backgroundImage},
  bordered: {borderWidth: 1, borderColor: colors.textField},
  closed: {
    gap: spacings.space2,
    marginBottom: spacings.space4,
    padding: spacings.space12,
    borderWidth: 1,
    borderColor: colors.textWarning,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundProduct,
  },
})
