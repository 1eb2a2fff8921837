import { LinkButton } from '@/components/kv-mobile-components';

interface TextLinkProps {
  title: string;
  /** The full text for screen readers, such as "Change Shipping Address". */
  accessibilityLabel: string;
  onPress: () => void;
  testID?: string;
}

/** A small underlined link, such as "Change". */
export const TextLink = (props: TextLinkProps) => (
  <LinkButton
    {...props}
    accessibilityRole="button"
    hitSlop={14}
    textStyle={{ fontSize: 12, lineHeight: 16 }}
  />
);
