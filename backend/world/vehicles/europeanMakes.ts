/*
 * Supplies the short rows from which `readMakeTable` builds the generations of these makes.
 * `vehicles.ts` merges them with the tables of the other makes and turns each row into entries for
 * every year and engine. Catalogue ids, VINs and fitting parts are all derived from these texts,
 * so an edit here reaches far. The keys count as well: `needs.ts` looks up the make's name to
 * choose the maker, oil and bulbs. Other code searches the engine texts for words such as "Turbo",
 * "Supercharged" and "Diesel", so their spelling must stay the same.
 */
import type { MakeTable } from './makeTable';

/**
 * Rows with the same name share one model, which takes its id and star from its first row: Jetta
 * is 5701, Passat 5702. Their years must not overlap, because a vehicle's id holds only model,
 * year and engine position: 5701131 is a 2013 Jetta with the first engine of its row. Reordering
 * engines therefore changes ids too. Gaps are allowed, so there is no 2014 A3. A drive in the
 * sixth cell wins over the make's, and that over the body's default: the X3 is AWD although BMW
 * has RWD, and a Cooper gets FWD from "compact".
 */
export const europeanMakes: Record<string, MakeTable> = {
  Audi: {
    id: 51,
    vinStarts: 'WAU WA1',
    drive: 'AWD',
    models: `
      A3  | compact   | 2006-2013 | Base, Premium                   | 2.0L 4 cyl Turbo, 2.0L 4 cyl Turbo Diesel
      A3  | compact   | 2015-2026 | Premium, Premium Plus           | 1.8L 4 cyl Turbo, 2.0L 4 cyl Turbo
      A4* | midsize   | 1996-2001 | Base, Quattro                   | 1.8L 4 cyl Turbo, 2.8L V6
      A4* | midsize   | 2002-2008 | Base, Quattro                   | 1.8L 4 cyl Turbo, 2.0L 4 cyl Turbo, 3.0L V6
      A4* | midsize   | 2009-2016 | Premium, Premium Plus, Prestige | 2.0L 4 cyl Turbo
      A4* | midsize   | 2017-2025 | Premium, Premium Plus, Prestige | 2.0L 4 cyl Turbo
      Q5* | small SUV | 2009-2017 | Premium, Premium Plus, Prestige | 2.0L 4 cyl Turbo, 3.2L V6, 3.0L V6 Supercharged
      Q5* | small SUV | 2018-2026 | Premium, Premium Plus, Prestige | 2.0L 4 cyl Turbo
      Q7  | SUV       | 2007-2015 | Base, Premium, Prestige         | 3.6L V6, 4.2L V8`,
  },
  BMW: {
    id: 52,
    vinStarts: 'WBA 5UX',
    drive: 'RWD',
    models: `
      325i  | midsize   | 1992-1995 | Base                   | 2.5L 6 cyl
      325i  | midsize   | 2001-2006 | Base                   | 2.5L 6 cyl
      328i* | midsize   | 1996-2000 | Base                   | 2.8L 6 cyl
      328i* | midsize   | 2007-2011 | Base, xDrive           | 3.0L 6 cyl
      328i* | midsize   | 2012-2016 | Base, xDrive, Luxury   | 2.0L 4 cyl Turbo
      330i* | midsize   | 2001-2006 | Base                   | 3.0L 6 cyl
      330i* | midsize   | 2017-2026 | Base, xDrive           | 2.0L 4 cyl Turbo
      528i  | full size | 1997-2003 | Base                   | 2.8L 6 cyl
      528i  | full size | 2008-2016 | Base, xDrive           | 3.0L 6 cyl, 2.0L 4 cyl Turbo
      X3    | small SUV | 2004-2010 | 2.5i, 3.0i, 3.0si      | 2.5L 6 cyl, 3.0L 6 cyl                | AWD
      X3    | small SUV | 2011-2026 | xDrive28i, xDrive35i   | 2.0L 4 cyl Turbo, 3.0L 6 cyl Turbo    | AWD
      X5    | SUV       | 2000-2006 | 3.0i, 4.4i             | 3.0L 6 cyl, 4.4L V8                   | AWD
      X5    | SUV       | 2007-2013 | 3.0si, 4.8i, xDrive35i | 3.0L 6 cyl, 3.0L 6 cyl Turbo, 4.8L V8 | AWD
      X5    | SUV       | 2014-2026 | xDrive35i, xDrive50i   | 3.0L 6 cyl Turbo, 4.4L V8 Turbo       | AWD`,
  },
  'Land Rover': {
    id: 53,
    vinStarts: 'SAL',
    drive: '4WD',
    models: `
      Discovery         | SUV | 1994-2004 | SD, SE, HSE            | 4.0L V8, 4.6L V8
      Range Rover Sport | SUV | 2006-2013 | HSE, Supercharged      | 4.4L V8, 5.0L V8, 5.0L V8 Supercharged
      Range Rover Sport | SUV | 2014-2022 | SE, HSE, Autobiography | 3.0L V6 Supercharged, 5.0L V8 Supercharged`,
  },
  'Mercedes-Benz': {
    id: 54,
    vinStarts: 'WDD 4JG',
    drive: 'RWD',
    models: `
      C300*         | midsize   | 2008-2014 | Luxury, Sport          | 3.0L V6, 3.5L V6
      C300*         | midsize   | 2015-2026 | Base, 4Matic           | 2.0L 4 cyl Turbo
      E320          | full size | 1994-2002 | Base, Sedan            | 3.2L 6 cyl, 3.2L V6
      E350*         | full size | 2006-2016 | Luxury, Sport, 4Matic  | 3.5L V6
      ML350         | SUV       | 2003-2015 | Base, 4Matic           | 3.5L V6                                       | AWD
      Sprinter 2500 | van       | 2010-2018 | Cargo, Crew, Passenger | 2.1L 4 cyl Turbo Diesel, 3.0L V6 Turbo Diesel
      Sprinter 2500 | van       | 2019-2026 | Cargo, Crew, Passenger | 2.0L 4 cyl Turbo, 3.0L V6 Turbo Diesel`,
  },
  Mini: {
    id: 55,
    vinStarts: 'WMW WMZ',
    models: `
      Cooper | compact | 2002-2006 | Base, S                    | 1.6L 4 cyl, 1.6L 4 cyl Supercharged
      Cooper | compact | 2007-2013 | Base, S, John Cooper Works | 1.6L 4 cyl, 1.6L 4 cyl Turbo
      Cooper | compact | 2014-2026 | Base, S, John Cooper Works | 1.5L 3 cyl Turbo, 2.0L 4 cyl Turbo`,
  },
  Porsche: {
    id: 56,
    vinStarts: 'WP0 WP1',
    drive: 'RWD',
    models: `
      Boxster | sports | 1997-2004 | Base, S                    | 2.7L 6 cyl, 3.2L 6 cyl
      Cayenne | SUV    | 2003-2010 | Base, S, Turbo             | 3.6L V6, 4.5L V8, 4.5L V8 Turbo          | AWD
      Cayenne | SUV    | 2011-2018 | Base, S                    | 3.6L V6, 4.8L V8                         | AWD
      911     | sports | 1999-2004 | Carrera, Carrera 4S, Turbo | 3.4L 6 cyl, 3.6L 6 cyl, 3.6L 6 cyl Turbo
      911     | sports | 2012-2019 | Carrera, Carrera S         | 3.4L 6 cyl, 3.8L 6 cyl, 3.0L 6 cyl Turbo`,
  },
  Volkswagen: {
    id: 57,
    vinStarts: '3VW 3VV',
    models: `
      Jetta*  | compact   | 1993-1998 | GL, GLS, GLX         | 2.0L 4 cyl, 2.8L V6
      Jetta*  | compact   | 1999-2005 | GL, GLS, GLI         | 2.0L 4 cyl, 1.8L 4 cyl Turbo, 1.9L 4 cyl Turbo Diesel
      Jetta*  | compact   | 2006-2010 | S, SE, SEL, GLI      | 2.5L 5 cyl, 2.0L 4 cyl Turbo, 2.0L 4 cyl Turbo Diesel
      Jetta*  | compact   | 2011-2014 | S, SE, SEL, GLI, TDI | 2.0L 4 cyl, 2.5L 5 cyl, 2.0L 4 cyl Turbo, 2.0L 4 cyl Turbo Diesel
      Jetta*  | compact   | 2015-2018 | S, SE, Sport, GLI    | 1.4L 4 cyl Turbo, 1.8L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Jetta*  | compact   | 2019-2026 | S, SE, SEL, GLI      | 1.4L 4 cyl Turbo, 1.5L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Passat  | midsize   | 1998-2005 | GLS, GLX             | 1.8L 4 cyl Turbo, 2.8L V6
      Passat  | midsize   | 2012-2022 | S, SE, SEL           | 2.5L 5 cyl, 1.8L 4 cyl Turbo, 3.6L V6
      Golf    | compact   | 1999-2006 | GL, GLS, GTI         | 2.0L 4 cyl, 1.8L 4 cyl Turbo, 2.8L V6
      Golf    | compact   | 2015-2021 | S, SE, SEL           | 1.8L 4 cyl Turbo, 1.4L 4 cyl Turbo
      Beetle  | compact   | 1998-2010 | GL, GLS, S           | 2.0L 4 cyl, 1.8L 4 cyl Turbo, 2.5L 5 cyl
      Beetle  | compact   | 2012-2019 | S, SE, R-Line        | 2.5L 5 cyl, 1.8L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Tiguan* | small SUV | 2009-2017 | S, SE, SEL           | 2.0L 4 cyl Turbo
      Tiguan* | small SUV | 2018-2026 | S, SE, SEL           | 2.0L 4 cyl Turbo
      Atlas   | SUV       | 2018-2026 | S, SE, SEL           | 2.0L 4 cyl Turbo, 3.6L V6`,
  },
  Volvo: {
    id: 58,
    vinStarts: 'YV1 YV4',
    models: `
      240   | midsize | 1990-1993 | Base, GL                        | 2.3L 4 cyl                         | RWD
      850   | midsize | 1993-1997 | Base, GLT, T-5                  | 2.4L 5 cyl, 2.3L 5 cyl Turbo
      S60   | midsize | 2001-2009 | 2.4, 2.5T, T5                   | 2.4L 5 cyl, 2.5L 5 cyl Turbo
      S60   | midsize | 2011-2018 | T5, T6                          | 2.5L 5 cyl Turbo, 3.0L 6 cyl Turbo
      XC90* | SUV     | 2003-2014 | Base, 2.5T, 3.2                 | 2.5L 5 cyl Turbo, 3.2L 6 cyl       | AWD
      XC90* | SUV     | 2016-2026 | Momentum, R-Design, Inscription | 2.0L 4 cyl Turbo                   | AWD`,
  },
};
