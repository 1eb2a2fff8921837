import type { MakeTable } from './makeTable';

/** Makes without cars. Honda and Suzuki are in `asianMakes.ts`, with their cars and motorcycles. */
export const powersportMakes: Record<string, MakeTable> = {
  'Harley-Davidson': {
    id: 71,
    vinStarts: '1HD',
    models: `
      XL883 = Sportster 883   | motorcycle | 1990-2022 | Base, Low, Iron           | 883cc V2
      XL1200 = Sportster 1200 | motorcycle | 1990-2022 | Base, Custom, Forty-Eight | 1202cc V2
      FLSTF = Softail Fat Boy | motorcycle | 1990-2006 | Base                      | 1340cc V2, 1450cc V2
      FLHX = Street Glide     | motorcycle | 2006-2026 | Base, Special, CVO        | 1584cc V2, 1746cc V2`,
  },
  Kawasaki: {
    id: 72,
    vinStarts: 'JKB',
    models: `
      EX250 = Ninja 250R | motorcycle | 1990-2012 |                 | 249cc 2 cyl
      EX400 = Ninja 400  | motorcycle | 2018-2023 | Base, ABS       | 399cc 2 cyl
      VN900 = Vulcan 900 | motorcycle | 2006-2026 | Classic, Custom | 903cc V2
      KL650 = KLR650     | motorcycle | 1990-2026 |                 | 651cc 1 cyl`,
  },
  Yamaha: {
    id: 73,
    vinStarts: '5Y4',
    models: `
      YZF-R6                 | motorcycle | 1999-2020 |                       | 599cc 4 cyl
      MT-07                  | motorcycle | 2018-2026 |                       | 689cc 2 cyl
      XVS650 = V Star 650    | motorcycle | 1998-2016 | Classic, Custom       | 649cc V2
      YFM700 = Grizzly 700   | ATV        | 2007-2026 | Base, EPS             | 686cc 1 cyl
      VX1050 = WaveRunner VX | watercraft | 2015-2026 | Base, Deluxe, Cruiser | 1049cc 3 cyl`,
  },
  Polaris: {
    id: 74,
    vinStarts: '4XA',
    models: `
      Sportsman 570  | ATV | 2014-2026 | Base, Premium, Trail     | 567cc 1 cyl
      Ranger XP 1000 | ATV | 2017-2026 | Base, Premium, NorthStar | 999cc 2 cyl
      RZR 900        | ATV | 2011-2020 | Base, S, XC              | 875cc 2 cyl`,
  },
  'Sea-Doo': {
    id: 75,
    vinStarts: 'YDV',
    models: `
      Spark | watercraft | 2014-2026 | Base, Trixx  | 899cc 3 cyl
      GTI   | watercraft | 2006-2026 | 130, 170, SE | 1494cc 3 cyl, 1630cc 3 cyl`,
  },
  Winnebago: {
    id: 76,
    vinStarts: 'WD3',
    models: `
      Adventurer | motorhome | 2005-2026 | 32T, 35F | 6.8L V10, 7.3L V8
      View       | motorhome | 2007-2026 | 24D, 24J | 3.0L V6 Turbo Diesel`,
  },
};
