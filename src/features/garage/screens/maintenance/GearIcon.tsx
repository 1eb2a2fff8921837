import { Circle, G, Svg } from 'react-native-svg';

interface GearProps {
  x: number;
  y: number;
  radius: number;
  teeth: number;
}

/** The teeth are a dashed circle around the ring. */
function Gear({ x, y, radius, teeth }: GearProps) {
  const tooth = (Math.PI * radius) / teeth;
  return (
    <>
      <Circle cx={x} cy={y} r={radius * 0.7} strokeWidth={radius * 0.4} />
      <Circle cx={x} cy={y} r={radius} strokeWidth={radius * 0.35} strokeDasharray={[tooth, tooth]} />
    </>
  );
}

export const GearIcon = () => (
  <Svg width={53} height={52} viewBox="0 0 53 52" aria-hidden>
    <G stroke="#A9AAA8" fill="none">
      <Gear x={19} y={19} radius={15} teeth={9} />
      <Gear x={41} y={41} radius={9} teeth={7} />
    </G>
  </Svg>
);
