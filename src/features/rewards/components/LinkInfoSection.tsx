/*
 * Renders one sentence of consent in which four documents are links that open in the in-app
 * browser. The sentence is kept as a list of pieces, and the same renderer serves two layouts: a
 * single paragraph, or a wrapping row of separate texts when a screen reader is on.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import {
  KV_REWARDS_PROGRAM_TERMS,
  NOTICE_OF_FINANCIAL_INCENTIVE,
  PRIVACY_POLICY_URL,
  TERMS_AND_CONDITIONS_URL,
} from '@/core/constants';
import { Link, Text } from '@/design-system';

/**
 * Joined in this order, the pieces form the sentence, so the spaces and commas between links
 * belong to the plain pieces. The texts also serve as React keys and must stay unique.
 */
const pieces = [
  { text: 'By clicking Join Now you agree to the ' },
  { text: 'Terms & Conditions', url: TERMS_AND_CONDITIONS_URL },
  { text: ', our ' },
  { text: 'Privacy Policy', url: PRIVACY_POLICY_URL },
  { text: ' , our ' },
  { text: 'Notice of Financial Incentive', url: NOTICE_OF_FINANCIAL_INCENTIVE },
  { text: ', and the ' },
  { text: 'Kestrova Rewards Programs Terms.', url: KV_REWARDS_PROGRAM_TERMS },
];

/** The terms that a customer accepts by joining. */
export function LinkInfoSection({ size = '087' }: Pick<ComponentProps<typeof Text>, 'size'>) {
  const navigation = useNavigation();
  const hasScreenReader = useScreenReaderEnabled();

  // A piece without a url comes back as a bare string, which React Native accepts only inside a
  // text element. Both layouts below provide one.
  const renderPiece = ({ text, url }: (typeof pieces)[number]) =>
    url ? (
      <Link key={text} onPress={() => openInAppBrowser({ url, navigation })} style={{ fontWeight: '700' }}>
        {text}
      </Link>
    ) : (
      text
    );

  // Screen readers on phones can't reach a link inside a paragraph, so each link gets a text of its own.
  if (hasScreenReader)
    return (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {pieces.map((piece) => (
          <Text key={piece.text} size={size}>
            {renderPiece(piece)}
          </Text>
        ))}
      </View>
    );
  return <Text size={size}>{pieces.map(renderPiece)} </Text>;
}
