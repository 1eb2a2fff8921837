import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import { searchStreets, streets, formatAddress } from '../world/streets';

/** The part of the line that matches the typed text, as "from-to". */
const highlight = (line: string, typed: string) => {
  const start = line.toLowerCase().indexOf(typed.trim().toLowerCase());
  return start < 0 ? '' : `${start}-${start + typed.trim().length}`;
};

const toItem = (index: number, house: number, typed = '') => {
  const { address1, city, state } = formatAddress(streets[index]!, house);
  const text = `${address1} ${city}`;
  return {
    Id: `US|ADDRESS|${index}-${house}`,
    Type: 'Address',
    Text: text,
    Highlight: highlight(text, typed),
    Description: state,
  };
};

const toContainer = (index: number, typed: string) => {
  const { name, city, state, from, to } = streets[index]!;
  const text = `${name} ${city}`;
  return {
    Id: `US|STREET|${index}`,
    Type: 'Container',
    Text: text,
    Highlight: highlight(text, typed),
    Description: `${state} - ${to - from + 1} Addresses`,
  };
};

/** Completes an address while it is typed: first the street, then the house. */
export const addressLookupRoutes = new Hono<ServiceEnv>()
  .post('/Capture/Interactive/Find/v1.1/json3.ws', (c) => {
    const { Text: typed = '', Container: container } = c.req.query();
    if (container) {
      const index = Number(container.split('|').at(-1));
      const { from = 0, to = -1 } = streets[index] ?? {};
      const houses = Array.from({ length: Math.min(10, to - from + 1) }, (_one, step) => from + step);
      return c.json({ Items: houses.map((house) => toItem(index, house)) });
    }
    const Items = searchStreets(typed).map(({ street, house }) => {
      const index = streets.indexOf(street);
      return house === undefined ? toContainer(index, typed) : toItem(index, house, typed);
    });
    return c.json({ Items });
  })

  .post('/Capture/Interactive/Retrieve/v1.20/json3.ws', (c) => {
    const [index = -1, house = 0] = (c.req.query('Id')?.split('|').at(-1) ?? '').split('-').map(Number);
    const street = streets[index];
    if (!street) return c.json({ Items: [] });
    const address = formatAddress(street, house);
    return c.json({
      Items: [
        {
          BuildingName: '',
          BuildingNumber: String(house),
          Street: street.name,
          SubBuilding: '',
          Line1: address.address1,
          Line2: '',
          City: address.city,
          ProvinceCode: address.state,
          PostalCode: address.postalCode,
        },
      ],
    });
  });
