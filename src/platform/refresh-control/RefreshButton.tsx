import { useState } from 'react';
import { SYSTEM_FONT } from '../systemFont';

interface Props {
  top: number;
  onPress: () => void;
}

/**
 * For mice, keyboards and screen readers, which can't pull. The button appears at the upper edge when it is hovered or
 * focused.
 */
export function RefreshButton({ top, onPress }: Props) {
  const [shown, setShown] = useState(false);
  const edge = matchMedia('(any-hover: hover)').matches ? 8 : 1;
  return (
    <button
      type="button"
      onClick={onPress}
      onFocus={() => setShown(true)}
      onBlur={() => setShown(false)}
      onMouseEnter={() => setShown(true)}
      onMouseLeave={() => setShown(false)}
      style={{
        position: 'absolute',
        top,
        left: 'calc(50% - 56px)',
        width: 112,
        height: shown ? 44 : edge,
        overflow: 'hidden',
        opacity: shown ? 1 : 0,
        border: 0,
        borderRadius: 22,
        background: '#ffffff',
        boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
        color: '#202124',
        font: `600 16px ${SYSTEM_FONT}`,
        cursor: 'pointer',
      }}
    >
      Refresh
    </button>
  );
}
