/*
 * Gallery examples of the layout options of `View` and `View.Item`: dividers, columns, growing
 * cells, shadows, bleeding and hidden children. Examples whose colours depend on the mode are
 * mostly wrapped in `LightAndDark`.
 */
import { Hidden } from '../hidden/Hidden';
import { LightAndDark } from '../gallery/LightAndDark';
import { Placeholder } from '../placeholder/Placeholder';
import { Text } from '../text/Text';
import { View } from './View';

/**
 * `gap` and `bleed` count units of 4, while `padding` and `width` are in pixels: a gap of 2 is 8
 * pixels. In the bleeding example, a bleed of 4 gives side margins of −16, which cancel the outer
 * padding of 16, and the inner side padding of 16 moves the text back in. The column cells fill
 * three rows: 12, 6 + 6 and 4 + 8. The boxes with shadows reset `flex`, because `align` and
 * `justify` make a view fill its parent, which would compete with the fixed width of 72. Their
 * round corners get a radius of 36, half the side.
 */
export default {
  'column with dividers': (
    <LightAndDark>
      <View divided gap={2} padding={16} borderColor="300" borderRadius="small">
        <Text>Pick up today</Text>
        <Text>Next day delivery</Text>
        <Text>Standard delivery</Text>
      </View>
    </LightAndDark>
  ),
  'row with dividers, one cell without an element': (
    <LightAndDark>
      <View direction="row" divided gap={3} align="center">
        <Text>4 in stock</Text>
        <Text>Aisle 7</Text>
        Shelf 2
      </View>
    </LightAndDark>
  ),
  'twelve columns': (
    <View direction="row" wrap>
      <View.Item columns={12}>
        <Placeholder>12</Placeholder>
      </View.Item>
      <View.Item columns={6}>
        <Placeholder inverted>6</Placeholder>
      </View.Item>
      <View.Item columns={6}>
        <Placeholder>6</Placeholder>
      </View.Item>
      <View.Item columns={4}>
        <Placeholder inverted>4</Placeholder>
      </View.Item>
      <View.Item columns={8}>
        <Placeholder>8</Placeholder>
      </View.Item>
    </View>
  ),
  'cells that grow, and one that does not': (
    <View direction="row" gap={2}>
      <View.Item grow>
        <Placeholder>grows</Placeholder>
      </View.Item>
      <View.Item grow={false}>
        <Placeholder inverted>stays</Placeholder>
      </View.Item>
      <View.Item grow>
        <Placeholder>grows</Placeholder>
      </View.Item>
    </View>
  ),
  'round, with shadows': (
    <LightAndDark>
      <View direction="row" gap={6} padding={12}>
        {(['small', 'medium', 'large'] as const).map((shadow) => (
          <View
            key={shadow}
            width={72}
            height={72}
            borderRadius="round"
            backgroundColor="background"
            shadow={shadow}
            align="center"
            justify="center"
            style={{ flex: undefined }}
          >
            <Text size="087">{shadow}</Text>
          </View>
        ))}
      </View>
    </LightAndDark>
  ),
  'a part that is as wide as the box around it': (
    <View padding={16} borderColor="300">
      <View bleed={4} backgroundColor="200" padding={[12, 16]}>
        <Text>As wide as the box around it</Text>
      </View>
    </View>
  ),
  'hidden on phones, with its divider': (
    <View divided gap={2}>
      <Text>First</Text>
      <Hidden s>
        <Text>Only on a tablet</Text>
      </Hidden>
      <Text>Last</Text>
    </View>
  ),
};
