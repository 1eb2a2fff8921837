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

/** For icons and logos. Other drawings use react-native-svg directly. */
export interface SvgPlatform {
  Svg: FunctionComponent<SvgProps>;
  Path: FunctionComponent<PathProps>;
  /** Renders the source text of a drawing, by default in the drawing's own size. Screen readers skip it. */
  SvgXml: FunctionComponent<{ xml: string } & Partial<Pick<SvgProps, 'width' | 'height' | 'testID'>>>;
}
