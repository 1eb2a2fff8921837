/*
 * Shows a card alone, and a row of cards in a carousel that two buttons move. The buttons don't
 * know the scroll position: they call the carousel's handle, which does the scrolling.
 */
import { useRef } from 'react';
import { Button } from '../button/Button';
import { Carousel, type CarouselHandle } from '../carousel/Carousel';
import { LightAndDark } from '../gallery/LightAndDark';
import { Icon } from '../icon/Icon';
import { Car } from '../icons/icons';
import { Text } from '../text/Text';
import { Card } from './Card';

/**
 * The names also serve as keys, so each may occur only once.
 */
const vehicles = ['2019 Subaru Outback', '2012 Ford F-150', '2021 Toyota RAV4 Hybrid', '2008 Honda Civic'];

/**
 * The fixed size keeps the cards equal, though some names wrap onto more lines than others.
 */
const VehicleCard = ({ name }: { name: string }) => (
  <Card width={160} height={128}>
    <Icon svg={Car} size={10} color="500" />
    <Text align="center" weight="bold">
      {name}
    </Text>
  </Card>
);

/**
 * A component of its own, because the ref is a hook and each carousel needs one for the buttons
 * beside it.
 */
function Vehicles() {
  // Null until the carousel is mounted, hence the `?.` in the handlers.
  const carousel = useRef<CarouselHandle>(null);
  return (
    <>
      <Carousel ref={carousel}>
        {vehicles.map((name) => (
          <VehicleCard key={name} name={name} />
        ))}
      </Carousel>
      <Button variant="secondary" onPress={() => carousel.current?.scrollToEnd()}>
        Last vehicle
      </Button>
      <Button variant="secondary" onPress={() => carousel.current?.scrollToStart()}>
        First vehicle
      </Button>
    </>
  );
}

export default {
  card: (
    <LightAndDark>
      <Card>
        <Text variant="display-4">Free battery testing</Text>
        <Text align="center">Bring your car, or just the battery, to any store.</Text>
      </Card>
    </LightAndDark>
  ),
  carousel: (
    <LightAndDark>
      <Vehicles />
    </LightAndDark>
  ),
};
