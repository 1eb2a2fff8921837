/*
 * Draws the card for the vehicle being shopped for, or a hint when there is none. VehicleCard
 * picks the outer frame and the optional label, then hands all its props to Vehicle if there is an
 * id, and otherwise only the add action to NoVehicle. Nothing here holds state: presses go
 * straight to the caller's functions.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, KVCard, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { KVSimpleImage } from '@/components/kv-mobile-components/images/KVImage';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { applyThousandSeparator } from '@/core/formatters';
import type { VehicleParams } from '../../state/garageRoutes';
import { NoVehicleDrawing } from '../drawings/CarDrawing';
import { getTruncatedDisplayName } from './vehicleTexts';

/** Without a `vehicleId` the card says that no vehicle is selected. */
export interface VehicleCardProps extends Partial<VehicleParams> {
  /**
   * Digits without separators, such as "61480". It also decides the wording of the details link.
   */
  estimatedMileage?: string;
  /** Shows the link to the vehicle's details. */
  showAddVehicleDetails?: boolean;
  /**
   * Has an effect only together with `showAddVehicleDetails`, which makes the link appear.
   */
  onAddVehicleDetails?: () => void;
  /** Called by the drawing that stands for a missing vehicle. */
  onAddVehicle?: () => void;
  /** Shows the label "Currently shopping for". */
  showLabel?: boolean;
  /** Draws a shadow instead of a border. */
  showShadow?: boolean;
  /**
   * Goes to the outermost view in both variants and comes last there, so it overrides the card's
   * own styles.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Without an add action the drawing is disabled, so it can't be pressed to no effect.
 */
const NoVehicle = ({ onAddVehicle }: Pick<VehicleCardProps, 'onAddVehicle'>) => (
  <View style={styles.row}>
    <View style={styles.noVehicleTexts}>
      <Body semiBold>No Vehicle Selected</Body>
      <Caption>{'Shop your specific vehicle\nto find parts that fit'}</Caption>
    </View>
    <NativeTouchable
      onPress={onAddVehicle}
      disabled={!onAddVehicle}
      attributes={{ accessibilityLabel: 'Add a vehicle' }}
    >
      <NoVehicleDrawing />
    </NativeTouchable>
  </View>
);

/**
 * Puts the texts and the picture side by side, or one above the other when the layout is stacked.
 * A nickname becomes the heading with the full name below it. Without one, "2019 Honda Civic LX"
 * is split into the heading "2019 Honda" and the line "Civic LX".
 */
function Vehicle({
  vehicleAliasName,
  vehicleYear,
  vehicleMake,
  vehicleDisplayName,
  vehicleImageURL,
  estimatedMileage,
  showAddVehicleDetails,
  onAddVehicleDetails,
}: VehicleCardProps) {
  // An empty result hides the mileage line and makes the link offer to add details instead of
  // viewing them.
  const mileage = applyThousandSeparator(estimatedMileage ?? '');
  // Serves as both condition and style: it is false in the stacked layout, which React Native
  // ignores in a style, and otherwise gives each side half the width.
  const half = !useIsStacked() && styles.half;
  // Stays empty unless both parts are known. The full name then appears on the second line,
  // because it isn't cut without both of them either.
  const yearAndMake = vehicleYear && vehicleMake ? `${vehicleYear} ${vehicleMake}` : '';
  return (
    <View style={half ? styles.row : styles.column}>
      <View style={half}>
        <Body semiBold>{vehicleAliasName || yearAndMake}</Body>
        <Body size={3}>
          {vehicleAliasName
            ? vehicleDisplayName
            : getTruncatedDisplayName(vehicleDisplayName, vehicleYear, vehicleMake)}
        </Body>
        {mileage !== '' && (
          <Caption color={colors.gray6} style={styles.mileage} aria-label={`Estimated Mileage: ${mileage}`}>
            {`Est Mileage: ${mileage}`}
          </Caption>
        )}
      </View>
      <View style={[styles.side, half]}>
        {vehicleImageURL ? (
          <KVSimpleImage source={{ uri: vehicleImageURL }} style={styles.picture} resizeMode="contain" />
        ) : (
          <SharedIcon icon={KVIconList.vehicle} size={70} color={colors.gray6} />
        )}
        {showAddVehicleDetails && (
          <NativeTouchable
            style={styles.link}
            onPress={onAddVehicleDetails}
            attributes={{
              accessibilityLabel: `${mileage ? 'View Details of' : 'Add Vehicle Details for'} ${vehicleDisplayName}`,
              hitSlop: 14,
            }}
          >
            <Caption>{mileage ? 'View Details' : 'Add Vehicle Details'}</Caption>
          </NativeTouchable>
        )}
      </View>
    </View>
  );
}

export function VehicleCard(props: VehicleCardProps) {
  // The id alone decides whether there is a vehicle, so a name or picture without an id still
  // gives the "No Vehicle Selected" text.
  const { vehicleId, showLabel, showShadow, containerStyle } = props;
  const content = (
    <>
      {showLabel && (
        <View style={styles.label}>
          <Caption>Currently shopping for</Caption>
        </View>
      )}
      {vehicleId ? <Vehicle {...props} /> : <NoVehicle onAddVehicle={props.onAddVehicle} />}
    </>
  );
  // The raised card needs two views: the card outside, and inside it the panel with padding and
  // white background. The framed one puts everything on a single view, where the frame's radius of
  // 8 replaces the panel's 4 because it comes later in the list.
  return showShadow ? (
    <KVCard style={[styles.raised, containerStyle]}>
      <View style={styles.panel}>{content}</View>
    </KVCard>
  ) : (
    <View style={[styles.panel, styles.framed, containerStyle]}>{content}</View>
  );
}

const styles = StyleSheet.create({
  raised: { marginTop: 0, marginHorizontal: 0, paddingBottom: 0, borderRadius: 4 },
  panel: { padding: 16, borderRadius: 4, backgroundColor: colors.white },
  framed: { borderWidth: 1, borderColor: colors.gray8, borderRadius: 8, overflow: 'hidden' },
  label: {
    alignSelf: 'flex-start',
    marginBottom: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 2,
    backgroundColor: colors.gray1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Large letters don't fit beside the picture.
  column: { gap: 8 },
  half: { flex: 1 },
  mileage: { marginTop: 4 },
  side: { alignItems: 'center' },
  picture: { width: '100%', height: 80 },
  link: { maxWidth: 160, marginTop: 8, borderBottomWidth: 1, borderBottomColor: colors.darkBlack },
  noVehicleTexts: { flex: 1 },
});
