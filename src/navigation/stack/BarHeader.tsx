import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { getSystemBarHeight } from '@/components/kv-mobile-components/header/headerHeights';

/** The library's header, with the height and the bottom line of the app's own headers. */
export function BarHeader({ options, ...props }: StackHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Header
      {...props}
      options={{
        ...options,
        headerShadowVisible: false,
        headerStyle: { height: top + getSystemBarHeight() + LINE, ...line },
      }}
    />
  );
}

const LINE = 1;
const line = { borderBottomWidth: LINE, borderBottomColor: colors.gray1 };
