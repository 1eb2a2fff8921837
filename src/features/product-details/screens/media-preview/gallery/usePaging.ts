import { withTiming } from 'react-native-reanimated';
import { useGalleryPage } from './GalleryContext';

const DURATION_MS = 250;
/** In points per second. A quick swipe changes the page, however short it is. */
const FLICK = 500;

interface Swipe {
  translationX: number;
  velocityX: number;
}

/** Changes pages with a drag. Both functions run on the UI thread. */
export function usePaging() {
  const { translateX, currentIndex, index, length, width, emptySpaceWidth } = useGalleryPage();
  const step = width + emptySpaceWidth;

  const dragPage = (travel: number) => {
    'worklet';
    const isPastEnd = (index === 0 && travel > 0) || (index === length - 1 && travel < 0);
    translateX.set(-index * step + (isPastEnd ? travel / 3 : travel));
  };
  /** A cancelled drag changes no page. A second finger or the system can cancel it. */
  const endDrag = ({ translationX: travel, velocityX: velocity }: Swipe, isDone: boolean) => {
    'worklet';
    const isTurned = Math.abs(travel) > width / 3 || (Math.abs(velocity) > FLICK && velocity * travel > 0);
    const target = isDone && isTurned ? index - Math.sign(travel) : index;
    const next = Math.min(Math.max(target, 0), length - 1);
    currentIndex.set(next);
    translateX.set(withTiming(-next * step, { duration: DURATION_MS }));
  };
  return { dragPage, endDrag };
}
