/*
 * Describes the covered part with its picture, name and warranty length, and adds the vehicle when
 * one is known. Everything comes from the warranty record, through helpers that turn its terms and
 * vehicle into text.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { PictureRow } from '@/components/kv-mobile-components/elements/PictureRow';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Car, Icon } from '@/design-system';
import { getWarrantyIcon } from '@/features/catalogue/components/warranty-badges/getWarrantyIcon';
import type { WarrantyRecord } from '../../state/warrantyRecords';
import { getWarrantyInYears, getWarrantyVehicleName } from '../../state/warrantyTexts';

/** The part that the warranty covers. */
export function WarrantyProductDetails({ warranty }: { warranty: WarrantyRecord }) {
  const { itemName, itemImage } = warranty.purchasedItem;
  // The duration selects the icon. The text is derived from the duration together with the
  // expiration time, so both must be passed on.
  const { duration, expirationTimestamp } = warranty.warrantyTerms;
  // An empty result hides the whole vehicle box, so "Fits your" never stands without a name.
  const vehicle = getWarrantyVehicleName(warranty);
  // The picture is hidden from screen readers, because the name next to it already identifies the
  // part.
  return (
    <View style={styles.part}>
      <PictureRow
        picture={
          <KVImage aria-hidden source={{ uri: itemImage }} resizeMode="contain" style={styles.picture} />
        }
      >
        <Title>{itemName}</Title>
        <View style={styles.terms}>
          {getWarrantyIcon(duration)}
          <Body color={colors.gray5}>{getWarrantyInYears(duration, expirationTimestamp)}</Body>
        </View>
      </PictureRow>
      {!!vehicle && (
        <View style={styles.fits}>
          <Icon svg={Car} />
          <Body numberOfLines={1}>Fits your {vehicle}</Body>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 12 },
  picture: { width: 96, height: 96 },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fits: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 4,
    backgroundColor: colors.gray1,
  },
});
