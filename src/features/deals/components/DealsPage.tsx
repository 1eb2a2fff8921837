import type { UseQueryResult } from '@tanstack/react-query';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { REQUEST_FAILED } from '@/core/constants';
import { Notification } from '@/design-system';
import { useOnReconnect } from '@/platform/network-state/useOnReconnect';
import { DealsHeader } from './DealsHeader';

/** Retries automatically when the network is back. */
function Failure({ onRetry }: { onRetry: () => void }) {
  useOnReconnect(onRetry);
  return <Notification type="error" text={REQUEST_FAILED} ctaLabel="Try again" ctaOnPress={onRetry} />;
}

interface DealsPageProps extends ComponentProps<typeof DealsHeader> {
  query: Pick<UseQueryResult, 'data' | 'isFetching' | 'isError' | 'refetch'>;
  children: ReactNode;
}

/** The layout of the deals screens. The loader doesn't cover the header, so that the customer can always go back. */
export const DealsPage = ({ query, children, ...header }: DealsPageProps) => (
  <View style={styles.page}>
    <DealsHeader {...header} />
    <View style={styles.page}>
      {query.isError && <Failure onRetry={() => void query.refetch()} />}
      {children}
      <Loading isLoading={query.isFetching && !query.data} />
    </View>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
