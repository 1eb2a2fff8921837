import type { StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { RepairGuideText } from '../../components/repair/RepairGuideText';
import type { GarageRoutes } from '../../state/garageRoutes';

export function RecallDetailsScreen({ route }: StackScreenProps<GarageRoutes, 'RecallDetails'>) {
  const { source, style } = route.params;
  const { data, error, loading, refetch } = useFetch({ queryFn: source });
  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      {data && <RepairGuideText html={data.html} title="Recall" style={style} />}
      {!data && error !== undefined && !loading && (
        <ListFailure isInset onRetry={() => void refetch()} style={style} />
      )}
      <Loading isLoading={loading} />
    </View>
  );
}
