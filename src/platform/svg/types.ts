import type { FunctionComponent, ReactNode } from 'react';

interface SvgProps {
  viewBox: string;
  width: number | string;
  height: number | string;
  /** What "currentColor" means inside. */
  color?: string;
  'aria-hidden'?: boolean;
  testID?: string;
  children: ReactNode;
}

interface PathProps {
  d: string;
  fill: string;
  stroke?: string;
  strokeWidth?: number;
  transform?: string;
}

/** What icons and logos are drawn with. Drawings that need more take react-native-svg itself. */
export interface SvgPlatform {
  Svg: FunctionComponent<SvgProps>;
  Path: FunctionComponent<PathProps>;
  /** A drawing that has come as text, in its own size unless it is given one. Screen readers pass it over. */
  SvgText: FunctionComponent<{ xml: string } & Partial<Pick<SvgProps, 'width' | 'height' | 'testID'>>>;
}
