/*
 * Example elements for the mobile components, as an object that maps a caption to a ready-made
 * React element. The elements are created once, when the module loads, and get fixed props. They
 * show the four tile types, links with and without an address, a picture row and the thin wrappers
 * around the platform's own components.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '../colors/colors';
import { Body } from '../typography';
import KVMessageTile from './KVMessageTile';
import { LinkButton } from './LinkButton';
import LinkText from './LinkText';
import { PictureRow } from './PictureRow';
import SharedButton from './SharedButton';
import SharedSimpleList from './SharedSimpleList';
import SharedTextField from './SharedTextField';
import SharedTextInput from './SharedTextInput';

/**
 * The gray box of 72 by 72 takes the place of a picture, so the picture row needs no image file.
 */
const styles = StyleSheet.create({
  stack: { gap: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  picture: { width: 72, height: 72, backgroundColor: colors.gray2 },
  button: { padding: 12, alignItems: 'center', backgroundColor: colors.gray1 },
});
/**
 * Fills the required handlers. For the text input this means that the text stays "Brake pads",
 * because nothing updates `value`.
 */
const ignore = () => {};

/**
 * The success tile passes `messageComponent` instead of `message`, which lets it hold a link
 * within the sentence. "View All" has neither `onPress` nor `linkTo`, so a press on it does
 * nothing, and its `accessibilityLabel` replaces the title for screen readers.
 */
export default {
  'message tiles': (
    <View style={styles.stack}>
      <KVMessageTile type="error" message="We couldn't reach the store. Please try again." />
      <KVMessageTile
        type="warning"
        message="This part doesn't fit your 2019 Falcon Ridge. You can still buy it, but please check with the store first."
      />
      <KVMessageTile type="information" message="Pickup is free." />
      <KVMessageTile
        type="success"
        messageComponent={
          <Body>
            Saved. <LinkText title="Show my list" onPress={ignore} />
          </Body>
        }
      />
    </View>
  ),
  links: (
    <View style={styles.row}>
      <SharedTextField style={{ fontSize: 24 }}>Most popular</SharedTextField>
      <LinkButton title="View All" accessibilityLabel="View all categories" />
      <LinkButton title="Call to order" linkTo="tel:+15550100" color={colors.orange2} />
    </View>
  ),
  'a picture with texts': (
    <PictureRow picture={<View style={styles.picture} />}>
      <Body bold>Front brake pads for the 2019 Falcon Ridge 2.5 L</Body>
      <Body>Part #BP1200</Body>
    </PictureRow>
  ),
  'plain wrappers': (
    <View style={styles.stack}>
      <SharedTextInput value="Brake pads" handleChange={ignore} />
      <SharedButton label="Search" handleOnPress={ignore} buttonStyle={styles.button} />
      <SharedSimpleList
        data={[
          { id: 1, name: 'Ceramic pads' },
          { id: 2, name: 'Rotors' },
        ]}
        renderItem={({ item }) => <Body>{item.name}</Body>}
      />
    </View>
  ),
};
