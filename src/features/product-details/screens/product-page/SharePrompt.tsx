/*
 * Listens for screenshots while the screen has focus and then shows a pill at the bottom. Pressing
 * the pill shares the product link together with the default vehicle, if there is one. Dismissing
 * it hides it until the next screenshot.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Body, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { ActionShare, Icon } from '@/design-system';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { addScreenshotListener } from '@/platform/screenshots';
import { FloatingBottomPill } from '../../components/sharing/FloatingBottomPill';
import { shareItem } from '../../components/sharing/ShareButton';

/** Offers to share a link when the customer takes a screenshot. */
export function SharePrompt({ seoUrl, name }: { seoUrl: string; name: string }) {
  const [isOffered, setIsOffered] = useState(false);
  const vehicleId = useAppSelector(getDefaultVehicle)?.catalogVehicleId;
  // The result of `addScreenshotListener` becomes the cleanup of the focus effect, so it must be
  // returned. Without `useCallback`, the effect would run again after every render.
  useFocusEffect(useCallback(() => addScreenshotListener(() => setIsOffered(true)), []));
  return (
    <FloatingBottomPill
      testID="Share-Bottom-Pill"
      showPill={isOffered}
      onDismiss={() => setIsOffered(false)}
      onPress={() => void shareItem(seoUrl, name, vehicleId)}
    >
      <Icon svg={ActionShare} color="600" />
      <Body size={1} maxFontSizeMultiplier={MAX_FONT_SCALE}>
        Would you like to share this item?
      </Body>
    </FloatingBottomPill>
  );
}
