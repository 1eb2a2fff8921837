import { LinkButton } from '@/components/kv-mobile-components';

interface TextLinkProps {
  title: string;
  /** For screen readers: what the short title leaves out. */
  accessibilityLabel: string;
  onPress: () => void;
  testID?: string;
}

/** A small underlined word that changes or explains what stands beside it. */
export const TextLink = (props: TextLinkProps) => (
  <LinkButton
    {...props}
    accessibilityRole="button"
    hitSlop={14}
    textStyle={{ fontSize: 12, lineHeight: 16 }}
  />
);
