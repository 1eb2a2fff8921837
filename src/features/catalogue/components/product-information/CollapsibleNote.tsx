import { useState } from 'react';
import { type LayoutChangeEvent, PixelRatio, StyleSheet } from 'react-native';
import { Link } from '@/design-system/link/Link';
import { Text } from '@/design-system/text/Text';

const MAX_LINES = 2;
const COLLAPSED_LENGTH = 49;
const LINE_HEIGHT = 20;

/** Caches by text whether a note is too long, because many parts have the same note. */
const longNotes = new Map<string, boolean>();

/** Shows a note of a part. A long note is collapsed at first. */
export function CollapsibleNote({ note }: { note: string }) {
  const [, setIsMeasured] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const isLong = longNotes.get(note);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (isLong !== undefined) return;
    const lines = nativeEvent.layout.height / (LINE_HEIGHT * PixelRatio.getFontScale());
    longNotes.set(note, Math.round(lines) > MAX_LINES && note.length > COLLAPSED_LENGTH);
    setIsMeasured(true);
  };

  return (
    // Without `numberOfLines`, which would cut off the link at the end when the letters are large.
    <Text size="075" style={styles.note} attributes={{ testID: 'product-view-note', onLayout: measure }}>
      <Text size="075" weight="bold">
        Notes:
      </Text>{' '}
      {isLong && !isOpen ? `${note.slice(0, COLLAPSED_LENGTH)}... ` : note}
      {isLong && isOpen && ' '}
      {isLong && (
        <Link size="small" style={styles.link} onPress={() => setIsOpen(!isOpen)}>
          {isOpen ? 'See Less' : 'See More'}
        </Link>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 6 },
  link: { alignSelf: 'flex-end', fontSize: 12, fontWeight: '500' },
});
