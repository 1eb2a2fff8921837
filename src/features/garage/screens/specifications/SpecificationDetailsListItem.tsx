import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import type { SpecificationDetail } from '../../api/wire';
import { RepairPicture } from '../../components/repair/RepairPicture';

const ChoiceItem = ({ name }: { name: string }) => (
  <View style={styles.item}>
    <Body size={2}>{name}</Body>
    <Body size={2} color={colors.gray4}>
      No Specification Detail Available
    </Body>
  </View>
);

const DiagramItem = ({ label, url }: { label: string; url?: string }) => (
  <View style={styles.item}>
    <Body size={2}>{label}</Body>
    <RepairPicture url={url} label={label} />
  </View>
);

/** Shows a list of variants, a diagram, or a value with its description. */
export function SpecificationDetailsListItem({ specification }: { specification: SpecificationDetail }) {
  const { specificationDetail, specificationCaution, specificationImageURL, choices } = specification;
  if (choices) return choices.map(({ name }, index) => <ChoiceItem key={`${index} ${name}`} name={name} />);
  if (!specificationCaution) return <DiagramItem label={specificationDetail} url={specificationImageURL} />;
  return (
    <View style={[styles.item, styles.caution]}>
      <View style={styles.picture}>
        {!!specificationImageURL && (
          <KVImage source={{ uri: specificationImageURL }} resizeMode="contain" style={styles.picture} />
        )}
      </View>
      <View style={styles.texts}>
        <Caption>{specificationCaution.join(' ')}</Caption>
        <Caption color={colors.gray4} style={styles.code}>
          {specificationDetail}
        </Caption>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingVertical: 12, borderBottomWidth: 1, borderColor: colors.gray2 },
  caution: { flexDirection: 'row', gap: 12 },
  picture: { width: 55, height: 55 },
  texts: { flex: 1, justifyContent: 'center' },
  code: { fontSize: 11 },
});
