/*
 * Tells by the name of a product's shelf alone whether it has pictures from all sides and which
 * videos go with it.
 */
import type { Product } from '../types';

/** The number of pictures from all sides. */
export const TURNTABLE_FRAMES = 24;

const shelvesWithTurntable = ['Alternators', 'Starters', 'Batteries'];

/** Whether a part has pictures from all sides. */
export const hasTurntable = ({ shelf }: Product) => shelvesWithTurntable.includes(shelf.name);

interface Video {
  file: string;
  title: string;
  description: string;
}

const pads: Video = {
  file: 'brake-pads.webm',
  title: 'Ceramic or semi-metallic?',
  description: 'What the two kinds of brake pads are good at.',
};
const battery: Video = {
  file: 'battery.webm',
  title: 'When does a battery need replacing?',
  description: 'Signs that it will soon let you down.',
};

const videos: Record<string, Video[]> = {
  'Brake Pads': [pads],
  'Performance Brake Pads': [pads],
  Batteries: [battery],
  Alternators: [battery],
};

/**
 * A shelf without an entry gets an empty list instead of undefined: Starters, for example, have
 * pictures from all sides but no video.
 */
export const videosOf = ({ shelf }: Product): Video[] => videos[shelf.name] ?? [];
