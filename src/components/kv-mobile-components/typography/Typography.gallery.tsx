import { Body, Caption, Overline, Subtitle, Title } from '.';
import { colors } from '../colors/colors';

const long = 'Front brake pads for the 2019 Falcon Ridge 2.5 L, ceramic, with hardware';

export default {
  titles: ([1, 2, 3, 4, 5] as const).map((size) => (
    <Title key={size} size={size}>
      {size}: {long}
    </Title>
  )),
  subtitles: ([1, 2, 3] as const).map((size) => (
    <Subtitle key={size} size={size}>
      {size}: {long}
    </Subtitle>
  )),
  'reading text and small print': (
    <>
      {([1, 2, 3] as const).map((size) => (
        <Body key={size} size={size}>
          {size}: {long}
        </Body>
      ))}
      <Caption>Caption: {long}</Caption>
      <Overline>Overline: {long}</Overline>
    </>
  ),
  flags: (
    <Body>
      Plain, <Body bold>bold</Body>, <Body semiBold>semi-bold</Body>, <Body italic>italic</Body>,{' '}
      <Body underline>underlined</Body>, <Body capitalize>capital letters</Body>,{' '}
      <Body color={colors.stateBlue}>blue</Body>
    </Body>
  ),
};
