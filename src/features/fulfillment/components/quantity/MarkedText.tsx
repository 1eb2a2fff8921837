import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';

type MarkedTextProps = Omit<ComponentProps<typeof Caption>, 'children'> & { children: string };

/** Shows text between two pairs of asterisks in bold. */
export const MarkedText = ({ children, ...others }: MarkedTextProps) => (
  <Caption color={colors.gray6} {...others}>
    {/* The bold texts have odd indexes. */}
    {children.split(/\*\*(.*?)\*\*/).map((piece, index) =>
      index % 2 ? (
        <Text key={index} style={bold}>
          {piece}
        </Text>
      ) : (
        piece
      ),
    )}
  </Caption>
);

const bold = { fontWeight: '700' } as const;
