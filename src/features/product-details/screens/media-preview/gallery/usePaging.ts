import { withTiming } from 'react-native-reanimated';
import { useGalleryPage } from './GalleryContext';

const DURATION_MS = 250;
/** In points a second: a flick turns the page, however short it is. */
const FLICK = 500;

interface Swipe {
  translationX: number;
  velocityX: number;
}

/** How a finger turns the pages. Both functions run where the gesture does. */
export function usePaging() {
  const { translateX, currentIndex, index, length, width, emptySpaceWidth } = useGalleryPage();
  const step = width + emptySpaceWidth;

  const follow = (travel: number) => {
    'worklet';
    const isPastEnd = (index === 0 && travel > 0) || (index === length - 1 && travel < 0);
    translateX.set(-index * step + (isPastEnd ? travel / 3 : travel));
  };
  /** A finger that was joined by another one, or taken over by the phone, hasn't turned anything. */
  const settle = ({ translationX: travel, velocityX: velocity }: Swipe, isDone: boolean) => {
    'worklet';
    const isTurned = Math.abs(travel) > width / 3 || (Math.abs(velocity) > FLICK && velocity * travel > 0);
    const wanted = isDone && isTurned ? index - Math.sign(travel) : index;
    const next = Math.min(Math.max(wanted, 0), length - 1);
    currentIndex.set(next);
    translateX.set(withTiming(-next * step, { duration: DURATION_MS }));
  };
  return { follow, settle };
}
