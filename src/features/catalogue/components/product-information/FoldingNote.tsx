import { useState } from 'react';
import { type LayoutChangeEvent, PixelRatio, StyleSheet } from 'react-native';
import { Link } from '@/design-system/link/Link';
import { Text } from '@/design-system/text/Text';

const MOST_LINES = 2;
const FOLDED_LENGTH = 49;
const LINE_HEIGHT = 20;

/** Notes that are too long, by their text: many parts have the same one. */
const longNotes = new Map<string, boolean>();

/** A note of a part; a long one folds. */
export function FoldingNote({ note }: { note: string }) {
  const [, setIsMeasured] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const isLong = longNotes.get(note);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (isLong !== undefined) return;
    const lines = nativeEvent.layout.height / (LINE_HEIGHT * PixelRatio.getFontScale());
    longNotes.set(note, Math.round(lines) > MOST_LINES && note.length > FOLDED_LENGTH);
    setIsMeasured(true);
  };

  return (
    // Never clipped to its lines: larger letters would lose the link at its end.
    <Text size="075" style={styles.note} attributes={{ testID: 'product-view-note', onLayout: measure }}>
      <Text size="075" weight="bold">
        Notes:
      </Text>{' '}
      {isLong && !isOpen ? `${note.slice(0, FOLDED_LENGTH)}... ` : note}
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
