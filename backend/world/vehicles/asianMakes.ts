/*
 * Static reference data for vehicle makes, held as one constant keyed by make name, with no logic
 * of its own. Each entry pairs a numeric id and a space-separated pair of three-character VIN
 * prefixes with a block of text listing models, one row per model and span of years. The rows are
 * plain strings, so the compiler checks the shape of an entry but not the columns inside it, and a
 * misplaced pipe or mistyped year still compiles. The import is type-only and leaves nothing
 * behind at runtime.
 */
import type { MakeTable } from './makeTable';

/**
 * Columns are model, body, year range, trims, engines and an optional drive; trims and engines are
 * comma-separated. A Sorento row gives SUV, 2003-2009, two trims, one 3.5L V6 and 4WD. Rows
 * repeating a model never overlap in years, though gaps occur, as between 2009 and 2011 there.
 * Unknown trims cannot be dropped: CBR600RR keeps an empty cell so its engine stays fifth.
 * Infiniti and Subaru also set a make-level drive, while QX60 names FWD in its own row. Ids are
 * unique but not in key order: Toyota is 32. Each block starts with a newline, and cells carry
 * padding.
 */
export const asianMakes: Record<string, MakeTable> = {
  Acura: {
    id: 31,
    vinStarts: '19U 5J8',
    models: `
      Integra | compact   | 1990-1993 | RS, LS, GS                | 1.8L 4 cyl
      Integra | compact   | 1994-2001 | RS, LS, GS, GS-R          | 1.8L 4 cyl
      Integra | compact   | 2023-2026 | Base, A-Spec, Type S      | 1.5L 4 cyl Turbo, 2.0L 4 cyl Turbo
      TL      | midsize   | 1999-2003 | Base, Type S              | 3.2L V6
      TL      | midsize   | 2004-2008 | Base, Type S              | 3.2L V6, 3.5L V6
      TL      | midsize   | 2009-2014 | Base, Technology          | 3.5L V6, 3.7L V6
      TSX     | midsize   | 2004-2014 | Base, Technology          | 2.4L 4 cyl
      TLX     | midsize   | 2015-2020 | Base, Technology, Advance | 2.4L 4 cyl, 3.5L V6
      MDX*    | SUV       | 2001-2006 | Base, Touring             | 3.5L V6                            | AWD
      MDX*    | SUV       | 2007-2013 | Base, Technology          | 3.7L V6                            | AWD
      MDX*    | SUV       | 2014-2026 | Base, Technology, Advance | 3.5L V6                            | AWD
      RDX*    | small SUV | 2007-2012 | Base, Technology          | 2.3L 4 cyl Turbo
      RDX*    | small SUV | 2013-2018 | Base, Technology          | 3.5L V6
      RDX*    | small SUV | 2019-2026 | Base, A-Spec, Advance     | 2.0L 4 cyl Turbo`,
  },
  Honda: {
    id: 33,
    vinStarts: '19X 5FN',
    models: `
      Civic*                    | compact    | 1990-1991 | DX, LX, Si                | 1.5L 4 cyl, 1.6L 4 cyl
      Civic*                    | compact    | 1992-1995 | CX, DX, LX, EX, Si        | 1.5L 4 cyl, 1.6L 4 cyl
      Civic*                    | compact    | 1996-2000 | CX, DX, LX, EX, Si        | 1.6L 4 cyl
      Civic*                    | compact    | 2001-2005 | DX, LX, EX, HX            | 1.7L 4 cyl
      Civic*                    | compact    | 2006-2011 | DX, LX, EX, Si            | 1.8L 4 cyl, 2.0L 4 cyl
      Civic*                    | compact    | 2012-2015 | LX, EX, EX-L, Si          | 1.8L 4 cyl, 2.4L 4 cyl
      Civic*                    | compact    | 2016-2021 | LX, Sport, EX, Touring    | 2.0L 4 cyl, 1.5L 4 cyl Turbo
      Civic*                    | compact    | 2022-2026 | LX, Sport, EX, Touring    | 2.0L 4 cyl, 1.5L 4 cyl Turbo
      Accord*                   | midsize    | 1990-1993 | DX, LX, EX                | 2.2L 4 cyl
      Accord*                   | midsize    | 1994-1997 | DX, LX, EX                | 2.2L 4 cyl, 2.7L V6
      Accord*                   | midsize    | 1998-2002 | DX, LX, EX                | 2.3L 4 cyl, 3.0L V6
      Accord*                   | midsize    | 2003-2007 | DX, LX, EX                | 2.4L 4 cyl, 3.0L V6
      Accord*                   | midsize    | 2008-2012 | LX, EX, EX-L              | 2.4L 4 cyl, 3.5L V6
      Accord*                   | midsize    | 2013-2017 | LX, Sport, EX, EX-L       | 2.4L 4 cyl, 3.5L V6
      Accord*                   | midsize    | 2018-2022 | LX, Sport, EX, Touring    | 1.5L 4 cyl Turbo, 2.0L 4 cyl Turbo, 2.0L 4 cyl Hybrid
      Accord*                   | midsize    | 2023-2026 | LX, EX, Sport, Touring    | 1.5L 4 cyl Turbo, 2.0L 4 cyl Hybrid
      CR-V*                     | small SUV  | 1997-2001 | LX, EX, SE                | 2.0L 4 cyl
      CR-V*                     | small SUV  | 2002-2006 | LX, EX, SE                | 2.4L 4 cyl
      CR-V*                     | small SUV  | 2007-2011 | LX, EX, EX-L              | 2.4L 4 cyl
      CR-V*                     | small SUV  | 2012-2016 | LX, EX, EX-L, Touring     | 2.4L 4 cyl
      CR-V*                     | small SUV  | 2017-2022 | LX, EX, EX-L, Touring     | 2.4L 4 cyl, 1.5L 4 cyl Turbo
      CR-V*                     | small SUV  | 2023-2026 | LX, EX, EX-L, Sport       | 1.5L 4 cyl Turbo, 2.0L 4 cyl Hybrid
      HR-V                      | small SUV  | 2016-2022 | LX, EX, EX-L              | 1.8L 4 cyl
      HR-V                      | small SUV  | 2023-2026 | LX, Sport, EX-L           | 2.0L 4 cyl
      Odyssey                   | van        | 1999-2004 | LX, EX                    | 3.5L V6
      Odyssey                   | van        | 2005-2010 | LX, EX, EX-L, Touring     | 3.5L V6
      Odyssey                   | van        | 2011-2017 | LX, EX, EX-L, Touring     | 3.5L V6
      Odyssey                   | van        | 2018-2026 | EX, EX-L, Touring, Elite  | 3.5L V6
      Pilot                     | SUV        | 2003-2008 | LX, EX, EX-L              | 3.5L V6                                               | AWD
      Pilot                     | SUV        | 2009-2015 | LX, EX, EX-L, Touring     | 3.5L V6                                               | AWD
      Pilot                     | SUV        | 2016-2026 | LX, EX, EX-L, Touring     | 3.5L V6                                               | AWD
      Ridgeline                 | pickup     | 2006-2014 | RT, RTS, RTL              | 3.5L V6                                               | AWD
      Ridgeline                 | pickup     | 2017-2026 | Sport, RTL, Black Edition | 3.5L V6                                               | AWD
      Fit                       | compact    | 2007-2020 | Base, Sport, LX, EX       | 1.5L 4 cyl
      Element                   | small SUV  | 2003-2011 | LX, EX, SC                | 2.4L 4 cyl
      CBR600RR                  | motorcycle | 2003-2026 |                           | 599cc 4 cyl
      GL1800 = Gold Wing        | motorcycle | 2001-2026 | Base, Tour                | 1832cc 6 cyl
      CMX500 = Rebel 500        | motorcycle | 2017-2026 | Base, SE                  | 471cc 2 cyl
      TRX420 = FourTrax Rancher | ATV        | 2007-2026 | TE, TM, FM                | 420cc 1 cyl`,
  },
  Hyundai: {
    id: 34,
    vinStarts: '5NP 5NM',
    models: `
      Accent   | compact   | 2006-2011 | GLS, GS, SE              | 1.6L 4 cyl
      Accent   | compact   | 2012-2022 | SE, SEL, Limited         | 1.6L 4 cyl
      Elantra* | compact   | 2001-2006 | GLS, GT, Limited         | 2.0L 4 cyl
      Elantra* | compact   | 2007-2010 | Blue, GLS, SE            | 2.0L 4 cyl
      Elantra* | compact   | 2011-2016 | GLS, SE, Limited         | 1.8L 4 cyl, 2.0L 4 cyl
      Elantra* | compact   | 2017-2020 | SE, SEL, Limited         | 2.0L 4 cyl, 1.6L 4 cyl Turbo
      Elantra* | compact   | 2021-2026 | SE, SEL, Limited, N Line | 2.0L 4 cyl, 1.6L 4 cyl Turbo
      Sonata*  | midsize   | 2006-2010 | GLS, SE, Limited         | 2.4L 4 cyl, 3.3L V6
      Sonata*  | midsize   | 2011-2014 | GLS, SE, Limited         | 2.4L 4 cyl, 2.0L 4 cyl Turbo
      Sonata*  | midsize   | 2015-2019 | SE, Sport, Limited       | 2.4L 4 cyl, 1.6L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Sonata*  | midsize   | 2020-2026 | SE, SEL, Limited         | 2.5L 4 cyl, 1.6L 4 cyl Turbo
      Tucson   | small SUV | 2005-2009 | GL, GLS, LX              | 2.0L 4 cyl, 2.7L V6
      Tucson   | small SUV | 2010-2015 | GL, GLS, Limited         | 2.0L 4 cyl, 2.4L 4 cyl
      Tucson   | small SUV | 2016-2026 | SE, SEL, Limited         | 2.0L 4 cyl, 1.6L 4 cyl Turbo
      Santa Fe | small SUV | 2001-2006 | Base, GLS, LX            | 2.4L 4 cyl, 2.7L V6
      Santa Fe | small SUV | 2007-2012 | GLS, SE, Limited         | 2.7L V6, 3.3L V6
      Santa Fe | SUV       | 2013-2018 | GLS, SE, Limited         | 3.3L V6
      Santa Fe | SUV       | 2019-2026 | SE, SEL, Limited         | 2.5L 4 cyl, 2.5L 4 cyl Turbo`,
  },
  Infiniti: {
    id: 35,
    vinStarts: 'JN1 5N1',
    drive: 'RWD',
    models: `
      G35  | midsize | 2003-2008 | Base, X              | 3.5L V6
      G37  | midsize | 2008-2013 | Base, Journey, X     | 3.7L V6
      Q50  | midsize | 2014-2024 | Base, Premium, Sport | 3.7L V6, 3.0L V6 Turbo
      QX60 | SUV     | 2014-2026 | Base, Pure, Luxe     | 3.5L V6                | FWD`,
  },
  Kia: {
    id: 36,
    vinStarts: '5XX 5XY',
    models: `
      Forte     | compact   | 2010-2013 | LX, EX, SX          | 2.0L 4 cyl, 2.4L 4 cyl
      Forte     | compact   | 2014-2018 | LX, EX, SX          | 1.8L 4 cyl, 2.0L 4 cyl
      Forte     | compact   | 2019-2024 | FE, LXS, GT         | 2.0L 4 cyl, 1.6L 4 cyl Turbo
      Optima*   | midsize   | 2011-2015 | LX, EX, SX          | 2.4L 4 cyl, 2.0L 4 cyl Turbo
      Optima*   | midsize   | 2016-2020 | LX, EX, SX          | 2.4L 4 cyl, 1.6L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Soul*     | compact   | 2010-2013 | Base, Plus, Sport   | 1.6L 4 cyl, 2.0L 4 cyl
      Soul*     | compact   | 2014-2019 | Base, Plus, Exclaim | 1.6L 4 cyl, 2.0L 4 cyl
      Soul*     | compact   | 2020-2025 | LX, S, EX           | 2.0L 4 cyl
      Sportage  | small SUV | 2005-2010 | LX, EX              | 2.0L 4 cyl, 2.7L V6
      Sportage  | small SUV | 2011-2022 | LX, EX, SX          | 2.4L 4 cyl, 2.0L 4 cyl Turbo
      Sportage  | small SUV | 2023-2026 | LX, EX, X-Line      | 2.5L 4 cyl, 1.6L 4 cyl Turbo Hybrid
      Sorento*  | SUV       | 2003-2009 | LX, EX              | 3.5L V6                                        | 4WD
      Sorento*  | SUV       | 2011-2020 | LX, EX, SX          | 2.4L 4 cyl, 3.3L V6
      Sorento*  | SUV       | 2021-2026 | LX, S, EX, SX       | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      Telluride | SUV       | 2020-2026 | LX, S, EX, SX       | 3.8L V6`,
  },
  Lexus: {
    id: 37,
    vinStarts: 'JTH 2T2',
    models: `
      ES 300  | midsize   | 1992-1996 | Base                  | 3.0L V6
      ES 300  | midsize   | 1997-2003 | Base                  | 3.0L V6
      ES 350* | midsize   | 2007-2012 | Base                  | 3.5L V6
      ES 350* | midsize   | 2013-2026 | Base, Luxury, F Sport | 3.5L V6
      IS 250  | midsize   | 2006-2015 | Base, F Sport         | 2.5L V6          | RWD
      RX 300  | small SUV | 1999-2003 | Base                  | 3.0L V6
      RX 350* | small SUV | 2007-2015 | Base, F Sport         | 3.5L V6
      RX 350* | small SUV | 2016-2022 | Base, L, F Sport      | 3.5L V6
      RX 350* | small SUV | 2023-2026 | Base, Premium, Luxury | 2.4L 4 cyl Turbo
      GX 460  | SUV       | 2010-2023 | Base, Premium, Luxury | 4.6L V8          | 4WD`,
  },
  Mazda: {
    id: 38,
    vinStarts: 'JM1 JM3',
    models: `
      3*         | compact   | 2004-2009 | i, s, Mazdaspeed              | 2.0L 4 cyl, 2.3L 4 cyl, 2.3L 4 cyl Turbo
      3*         | compact   | 2010-2013 | i, s                          | 2.0L 4 cyl, 2.5L 4 cyl
      3*         | compact   | 2014-2018 | i Sport, i Touring, s         | 2.0L 4 cyl, 2.5L 4 cyl
      3*         | compact   | 2019-2026 | Base, Select, Preferred       | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      6          | midsize   | 2003-2008 | i, s                          | 2.3L 4 cyl, 3.0L V6
      6          | midsize   | 2009-2013 | i, s                          | 2.5L 4 cyl, 3.7L V6
      6          | midsize   | 2014-2021 | Sport, Touring, Grand Touring | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      CX-5*      | small SUV | 2013-2016 | Sport, Touring, Grand Touring | 2.0L 4 cyl, 2.5L 4 cyl
      CX-5*      | small SUV | 2017-2026 | Sport, Touring, Signature     | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      CX-9       | SUV       | 2007-2015 | Sport, Touring, Grand Touring | 3.7L V6
      CX-9       | SUV       | 2016-2023 | Sport, Touring, Signature     | 2.5L 4 cyl Turbo
      MX-5 Miata | sports    | 1990-1997 | Base, M Edition               | 1.6L 4 cyl, 1.8L 4 cyl
      MX-5 Miata | sports    | 1999-2005 | Base, LS                      | 1.8L 4 cyl
      MX-5 Miata | sports    | 2006-2026 | Sport, Club, Grand Touring    | 2.0L 4 cyl`,
  },
  Mitsubishi: {
    id: 39,
    vinStarts: '4A3 JA4',
    models: `
      Eclipse   | sports    | 1995-1999 | RS, GS, GS-T          | 2.0L 4 cyl, 2.0L 4 cyl Turbo             | FWD
      Eclipse   | sports    | 2000-2012 | RS, GS, GT            | 2.4L 4 cyl, 3.0L V6                      | FWD
      Galant    | midsize   | 2004-2012 | DE, ES, SE            | 2.4L 4 cyl, 3.8L V6
      Lancer    | compact   | 2002-2007 | ES, LS, OZ Rally      | 2.0L 4 cyl, 2.4L 4 cyl
      Lancer    | compact   | 2008-2017 | DE, ES, GTS, Ralliart | 2.0L 4 cyl, 2.4L 4 cyl, 2.0L 4 cyl Turbo
      Outlander | small SUV | 2007-2013 | ES, LS, SE, XLS       | 2.4L 4 cyl, 3.0L V6
      Outlander | small SUV | 2014-2026 | ES, SE, SEL, GT       | 2.4L 4 cyl, 3.0L V6`,
  },
  Nissan: {
    id: 40,
    vinStarts: '1N4 1N6',
    models: `
      Altima*    | midsize   | 1993-1997 | XE, GXE, SE               | 2.4L 4 cyl
      Altima*    | midsize   | 1998-2001 | XE, GXE, SE               | 2.4L 4 cyl
      Altima*    | midsize   | 2002-2006 | Base, S, SE               | 2.5L 4 cyl, 3.5L V6
      Altima*    | midsize   | 2007-2012 | Base, S, SE               | 2.5L 4 cyl, 3.5L V6
      Altima*    | midsize   | 2013-2018 | Base, S, SV, SL           | 2.5L 4 cyl, 3.5L V6
      Altima*    | midsize   | 2019-2026 | S, SV, SR, SL             | 2.5L 4 cyl, 2.0L 4 cyl Turbo
      Sentra*    | compact   | 1995-1999 | XE, GXE, SE               | 1.6L 4 cyl, 2.0L 4 cyl
      Sentra*    | compact   | 2000-2006 | XE, GXE, SE-R             | 1.8L 4 cyl, 2.5L 4 cyl
      Sentra*    | compact   | 2007-2012 | Base, S, SL, SE-R         | 2.0L 4 cyl, 2.5L 4 cyl
      Sentra*    | compact   | 2013-2019 | S, SV, SR, SL             | 1.8L 4 cyl, 1.6L 4 cyl Turbo
      Sentra*    | compact   | 2020-2026 | S, SV, SR                 | 2.0L 4 cyl
      Versa      | compact   | 2007-2011 | Base, S, SL               | 1.6L 4 cyl, 1.8L 4 cyl
      Versa      | compact   | 2012-2026 | S, SV, SR                 | 1.6L 4 cyl
      Maxima     | midsize   | 1995-1999 | GXE, SE, GLE              | 3.0L V6
      Maxima     | midsize   | 2000-2008 | GXE, SE, SL               | 3.5L V6
      Maxima     | midsize   | 2009-2023 | S, SV, SL, Platinum       | 3.5L V6
      Rogue*     | small SUV | 2008-2013 | S, SV, SL                 | 2.5L 4 cyl
      Rogue*     | small SUV | 2014-2020 | S, SV, SL                 | 2.5L 4 cyl
      Rogue*     | small SUV | 2021-2026 | S, SV, SL, Platinum       | 2.5L 4 cyl, 1.5L 3 cyl Turbo
      Pathfinder | SUV       | 1996-2004 | XE, SE, LE                | 3.3L V6, 3.5L V6             | 4WD
      Pathfinder | SUV       | 2005-2012 | S, SV, LE                 | 4.0L V6, 5.6L V8             | 4WD
      Pathfinder | SUV       | 2013-2026 | S, SV, SL, Platinum       | 3.5L V6
      Frontier   | pickup    | 1998-2004 | XE, SE, SVE               | 2.4L 4 cyl, 3.3L V6          | RWD
      Frontier   | pickup    | 2005-2019 | S, SV, PRO-4X             | 2.5L 4 cyl, 4.0L V6          | 4WD
      Frontier   | pickup    | 2020-2026 | S, SV, PRO-4X             | 3.8L V6                      | 4WD
      Titan      | pickup    | 2004-2024 | S, SV, SL                 | 5.6L V8                      | 4WD
      Xterra     | SUV       | 2000-2004 | XE, SE                    | 2.4L 4 cyl, 3.3L V6          | 4WD
      Xterra     | SUV       | 2005-2015 | X, S, PRO-4X              | 4.0L V6                      | 4WD
      350Z       | sports    | 2003-2009 | Base, Enthusiast, Touring | 3.5L V6`,
  },
  Scion: {
    id: 41,
    vinStarts: 'JTK JTL',
    models: `
      xB | compact | 2004-2006 | Base | 1.5L 4 cyl
      xB | compact | 2008-2015 | Base | 2.4L 4 cyl
      tC | compact | 2005-2010 | Base | 2.4L 4 cyl
      tC | compact | 2011-2016 | Base | 2.5L 4 cyl`,
  },
  Subaru: {
    id: 42,
    vinStarts: '4S3 4S4',
    drive: 'AWD',
    models: `
      Impreza   | compact   | 1993-2001 | L, Outback Sport, 2.5 RS      | 2.2L 4 cyl, 2.5L 4 cyl
      Impreza   | compact   | 2002-2007 | 2.5i, WRX, WRX STI            | 2.5L 4 cyl, 2.0L 4 cyl Turbo, 2.5L 4 cyl Turbo
      Impreza   | compact   | 2008-2011 | 2.5i, WRX, WRX STI            | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      Impreza   | compact   | 2012-2026 | Base, Premium, Limited        | 2.0L 4 cyl
      WRX       | compact   | 2015-2021 | Base, Premium, Limited, STI   | 2.0L 4 cyl Turbo, 2.5L 4 cyl Turbo
      WRX       | compact   | 2022-2026 | Base, Premium, Limited        | 2.4L 4 cyl Turbo
      Legacy    | midsize   | 1995-1999 | L, LS, GT                     | 2.2L 4 cyl, 2.5L 4 cyl
      Legacy    | midsize   | 2000-2009 | 2.5i, GT, Limited             | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      Legacy    | midsize   | 2010-2025 | 2.5i, 3.6R, Limited           | 2.5L 4 cyl, 3.6L 6 cyl
      Outback*  | small SUV | 2000-2004 | Base, Limited, H6             | 2.5L 4 cyl, 3.0L 6 cyl
      Outback*  | small SUV | 2005-2009 | 2.5i, XT, Limited             | 2.5L 4 cyl, 2.5L 4 cyl Turbo, 3.0L 6 cyl
      Outback*  | small SUV | 2010-2014 | 2.5i, 3.6R                    | 2.5L 4 cyl, 3.6L 6 cyl
      Outback*  | small SUV | 2015-2019 | 2.5i, 3.6R                    | 2.5L 4 cyl, 3.6L 6 cyl
      Outback*  | small SUV | 2020-2026 | Base, Premium, Limited, XT    | 2.5L 4 cyl, 2.4L 4 cyl Turbo
      Forester* | small SUV | 1998-2002 | L, S                          | 2.5L 4 cyl
      Forester* | small SUV | 2003-2008 | X, XS, XT                     | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      Forester* | small SUV | 2009-2013 | 2.5X, 2.5XT                   | 2.5L 4 cyl, 2.5L 4 cyl Turbo
      Forester* | small SUV | 2014-2018 | 2.5i, 2.0XT                   | 2.5L 4 cyl, 2.0L 4 cyl Turbo
      Forester* | small SUV | 2019-2026 | Base, Premium, Sport, Limited | 2.5L 4 cyl
      Crosstrek | small SUV | 2013-2017 | Base, Premium, Limited        | 2.0L 4 cyl
      Crosstrek | small SUV | 2018-2026 | Base, Premium, Sport, Limited | 2.0L 4 cyl, 2.5L 4 cyl`,
  },
  Suzuki: {
    id: 43,
    vinStarts: 'JS2 JS3',
    models: `
      Grand Vitara           | small SUV  | 1999-2005 | Base, JLX               | 2.5L V6             | 4WD
      Grand Vitara           | small SUV  | 2006-2013 | Base, Premium, Limited  | 2.4L 4 cyl, 2.7L V6 | 4WD
      SX4                    | compact    | 2007-2013 | Base, Crossover, Sport  | 2.0L 4 cyl
      GSX-R600               | motorcycle | 1997-2020 |                         | 599cc 4 cyl
      GSX-R750               | motorcycle | 1996-2026 |                         | 749cc 4 cyl
      DL650 = V-Strom 650    | motorcycle | 2004-2026 | Base, XT                | 645cc 2 cyl
      LT-A500 = KingQuad 500 | ATV        | 2009-2026 | AXi, AXi Power Steering | 493cc 1 cyl`,
  },
  Toyota: {
    id: 32,
    vinStarts: '4T1 5TF',
    models: `
      Camry*     | midsize   | 1992-1996 | DX, LE, XLE                 | 2.2L 4 cyl, 3.0L V6
      Camry*     | midsize   | 1997-2001 | CE, LE, XLE                 | 2.2L 4 cyl, 3.0L V6
      Camry*     | midsize   | 2002-2006 | LE, SE, XLE                 | 2.4L 4 cyl, 3.0L V6, 3.3L V6
      Camry*     | midsize   | 2007-2011 | Base, LE, SE, XLE           | 2.4L 4 cyl, 2.5L 4 cyl, 3.5L V6
      Camry*     | midsize   | 2012-2017 | LE, SE, XLE, XSE            | 2.5L 4 cyl, 2.5L 4 cyl Hybrid, 3.5L V6
      Camry*     | midsize   | 2018-2024 | LE, SE, XLE, XSE            | 2.5L 4 cyl, 2.5L 4 cyl Hybrid, 3.5L V6
      Camry*     | midsize   | 2025-2026 | LE, SE, XLE, XSE            | 2.5L 4 cyl Hybrid
      Corolla*   | compact   | 1993-1997 | Base, DX, LE                | 1.6L 4 cyl, 1.8L 4 cyl
      Corolla*   | compact   | 1998-2002 | CE, LE, S                   | 1.8L 4 cyl
      Corolla*   | compact   | 2003-2008 | CE, LE, S                   | 1.8L 4 cyl
      Corolla*   | compact   | 2009-2013 | Base, LE, S, XRS            | 1.8L 4 cyl, 2.4L 4 cyl
      Corolla*   | compact   | 2014-2019 | L, LE, S, SE                | 1.8L 4 cyl
      Corolla*   | compact   | 2020-2026 | L, LE, SE, XSE              | 1.8L 4 cyl, 2.0L 4 cyl, 1.8L 4 cyl Hybrid
      Prius      | compact   | 2004-2009 | Base, Touring               | 1.5L 4 cyl Hybrid
      Prius      | compact   | 2010-2015 | Two, Three, Four, Five      | 1.8L 4 cyl Hybrid
      Prius      | compact   | 2016-2022 | Two, Three, LE, XLE         | 1.8L 4 cyl Hybrid
      Prius      | compact   | 2023-2026 | LE, XLE, Limited            | 2.0L 4 cyl Hybrid
      RAV4*      | small SUV | 1996-2000 | Base, L                     | 2.0L 4 cyl
      RAV4*      | small SUV | 2001-2005 | Base, L                     | 2.0L 4 cyl, 2.4L 4 cyl
      RAV4*      | small SUV | 2006-2012 | Base, Sport, Limited        | 2.4L 4 cyl, 2.5L 4 cyl, 3.5L V6
      RAV4*      | small SUV | 2013-2018 | LE, XLE, Limited            | 2.5L 4 cyl, 2.5L 4 cyl Hybrid
      RAV4*      | small SUV | 2019-2026 | LE, XLE, Adventure, Limited | 2.5L 4 cyl, 2.5L 4 cyl Hybrid
      Highlander | SUV       | 2001-2007 | Base, Sport, Limited        | 2.4L 4 cyl, 3.3L V6
      Highlander | SUV       | 2008-2013 | Base, SE, Limited           | 2.7L 4 cyl, 3.5L V6
      Highlander | SUV       | 2014-2019 | LE, XLE, Limited            | 2.7L 4 cyl, 3.5L V6
      Highlander | SUV       | 2020-2026 | LE, XLE, Limited            | 2.4L 4 cyl Turbo, 3.5L V6, 2.5L 4 cyl Hybrid
      4Runner    | SUV       | 1990-1995 | Base, SR5                   | 2.4L 4 cyl, 3.0L V6                          | 4WD
      4Runner    | SUV       | 1996-2002 | Base, SR5, Limited          | 2.7L 4 cyl, 3.4L V6                          | 4WD
      4Runner    | SUV       | 2003-2009 | SR5, Sport, Limited         | 4.0L V6, 4.7L V8                             | 4WD
      4Runner    | SUV       | 2010-2024 | SR5, Trail, TRD Off-Road    | 4.0L V6                                      | 4WD
      Tacoma*    | pickup    | 1995-2004 | Base, SR5, PreRunner        | 2.4L 4 cyl, 2.7L 4 cyl, 3.4L V6              | 4WD
      Tacoma*    | pickup    | 2005-2015 | Base, SR5, PreRunner        | 2.7L 4 cyl, 4.0L V6                          | 4WD
      Tacoma*    | pickup    | 2016-2023 | SR, SR5, TRD Sport          | 2.7L 4 cyl, 3.5L V6                          | 4WD
      Tacoma*    | pickup    | 2024-2026 | SR, SR5, TRD Sport          | 2.4L 4 cyl Turbo, 2.4L 4 cyl Turbo Hybrid    | 4WD
      Tundra     | pickup    | 2000-2006 | Base, SR5, Limited          | 3.4L V6, 4.7L V8                             | 4WD
      Tundra     | pickup    | 2007-2021 | SR, SR5, Limited            | 4.6L V8, 5.7L V8                             | 4WD
      Tundra     | pickup    | 2022-2026 | SR, SR5, Limited, Platinum  | 3.4L V6 Turbo, 3.4L V6 Turbo Hybrid          | 4WD
      Sienna     | van       | 1998-2003 | CE, LE, XLE                 | 3.0L V6
      Sienna     | van       | 2004-2010 | CE, LE, XLE                 | 3.3L V6, 3.5L V6
      Sienna     | van       | 2011-2020 | L, LE, SE, XLE              | 3.5L V6
      Sienna     | van       | 2021-2026 | LE, XLE, XSE                | 2.5L 4 cyl Hybrid`,
  },
};
