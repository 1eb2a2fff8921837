/*
 * Describes the models of the American makes as text tables, one table per make, keyed by the
 * make's name. It holds only data and parses nothing itself. A row stands for one model over a
 * span of years, with its body class, trims, engines and sometimes a drive. A model gets a further
 * row whenever one of these changes, so the Acadia is an SUV in 2007-2016 and a small SUV from
 * 2017. Beside its table, a make has a number, the starts of its VINs and in some cases a drive
 * for the whole make.
 */
import type { MakeTable } from './makeTable';

/**
 * The ids run from 11 to 24 without duplicates, so a new make needs an unused one. Cells are
 * separated by "|", and trims and engines by commas. Both years of a span count: Century ends in
 * 1993 and goes on in 1994. Spans of one model must not overlap, or a year would match two rows;
 * gaps are fine, as for Camaro in 2003-2009. A model with "*" has it on all its rows. The sixth
 * cell is optional: Ram sets 4WD for the make, while its ProMaster 1500 row says FWD. Each text
 * starts with a line break and has padded cells, so readers must trim.
 */
export const americanMakes: Record<string, MakeTable> = {
  Buick: {
    id: 11,
    vinStarts: '1G4 5GA',
    models: `
      Century  | midsize   | 1990-1993 | Custom, Limited          | 2.5L 4 cyl, 3.3L V6
      Century  | midsize   | 1994-1996 | Custom, Special          | 2.2L 4 cyl, 3.1L V6
      Century  | midsize   | 1997-2005 | Custom, Limited          | 3.1L V6
      LeSabre  | full size | 1992-1999 | Custom, Limited          | 3.8L V6
      LeSabre  | full size | 2000-2005 | Custom, Limited          | 3.8L V6
      LaCrosse | midsize   | 2005-2009 | CX, CXL, CXS             | 3.8L V6, 3.6L V6
      LaCrosse | midsize   | 2010-2016 | CX, CXL, Premium         | 2.4L 4 cyl, 3.6L V6
      Regal    | midsize   | 2011-2017 | CXL, Premium, GS         | 2.4L 4 cyl, 2.0L 4 cyl Turbo
      Enclave* | SUV       | 2008-2017 | CX, CXL, Premium         | 3.6L V6
      Enclave* | SUV       | 2018-2024 | Essence, Premium, Avenir | 3.6L V6
      Enclave* | SUV       | 2025-2026 | Preferred, Avenir        | 2.5L 4 cyl Turbo
      Encore   | small SUV | 2013-2022 | Convenience, Leather     | 1.4L 4 cyl Turbo`,
  },
  Cadillac: {
    id: 12,
    vinStarts: '1G6 1GY',
    models: `
      DeVille   | full size | 1994-1999 | Base, Concours                | 4.6L V8
      DeVille   | full size | 2000-2005 | Base, DHS, DTS                | 4.6L V8
      CTS*      | midsize   | 2003-2007 | Base, V                       | 2.8L V6, 3.6L V6, 5.7L V8                | RWD
      CTS*      | midsize   | 2008-2013 | Luxury, Performance, Premium  | 3.0L V6, 3.6L V6                         | RWD
      CTS*      | midsize   | 2014-2019 | Luxury, Premium, V-Sport      | 2.0L 4 cyl Turbo, 3.6L V6, 3.6L V6 Turbo | RWD
      Escalade* | SUV       | 2002-2006 | Base, ESV                     | 5.3L V8, 6.0L V8                         | AWD
      Escalade* | SUV       | 2007-2014 | Base, Luxury, Platinum        | 6.2L V8                                  | AWD
      Escalade* | SUV       | 2015-2020 | Base, Luxury, Platinum        | 6.2L V8                                  | 4WD
      Escalade* | SUV       | 2021-2026 | Luxury, Premium, Sport        | 6.2L V8                                  | 4WD
      SRX       | small SUV | 2010-2016 | Luxury, Performance, Premium  | 3.0L V6, 3.6L V6
      XT5       | small SUV | 2017-2026 | Luxury, Premium Luxury, Sport | 3.6L V6, 2.0L 4 cyl Turbo`,
  },
  Chevrolet: {
    id: 13,
    vinStarts: '1G1 1GC',
    models: `
      C1500             | pickup     | 1990-1998 | Cheyenne, Silverado, W/T   | 4.3L V6, 5.0L V8, 5.7L V8                                   | RWD
      Silverado 1500*   | pickup     | 1999-2006 | Base, LS, LT               | 4.3L V6, 4.8L V8, 5.3L V8                                   | 4WD
      Silverado 1500*   | pickup     | 2007-2013 | WT, LT, LTZ                | 4.3L V6, 4.8L V8, 5.3L V8, 6.2L V8                          | 4WD
      Silverado 1500*   | pickup     | 2014-2018 | WT, LT, LTZ, High Country  | 4.3L V6, 5.3L V8, 6.2L V8                                   | 4WD
      Silverado 1500*   | pickup     | 2019-2026 | WT, LT, RST, LTZ           | 2.7L 4 cyl Turbo, 5.3L V8, 6.2L V8, 3.0L 6 cyl Turbo Diesel | 4WD
      Silverado 2500 HD | big pickup | 2001-2006 | Base, LS, LT               | 6.0L V8, 8.1L V8, 6.6L V8 Turbo Diesel                      | 4WD
      Silverado 2500 HD | big pickup | 2007-2019 | WT, LT, LTZ                | 6.0L V8, 6.6L V8 Turbo Diesel                               | 4WD
      Silverado 2500 HD | big pickup | 2020-2026 | WT, LT, LTZ                | 6.6L V8, 6.6L V8 Turbo Diesel                               | 4WD
      S10               | pickup     | 1994-2004 | Base, LS, ZR2              | 2.2L 4 cyl, 4.3L V6                                         | RWD
      Colorado          | pickup     | 2004-2012 | Base, LS, LT               | 2.9L 4 cyl, 3.7L 5 cyl                                      | RWD
      Colorado          | pickup     | 2015-2022 | WT, LT, Z71                | 2.5L 4 cyl, 3.6L V6, 2.8L 4 cyl Turbo Diesel                | 4WD
      Colorado          | pickup     | 2023-2026 | WT, LT, Z71, Trail Boss    | 2.7L 4 cyl Turbo                                            | 4WD
      Tahoe*            | SUV        | 1995-1999 | Base, LS, LT               | 5.7L V8                                                     | 4WD
      Tahoe*            | SUV        | 2000-2006 | LS, LT, Z71                | 4.8L V8, 5.3L V8                                            | 4WD
      Tahoe*            | SUV        | 2007-2014 | LS, LT, LTZ                | 5.3L V8                                                     | 4WD
      Tahoe*            | SUV        | 2015-2020 | LS, LT, Premier            | 5.3L V8                                                     | 4WD
      Tahoe*            | SUV        | 2021-2026 | LS, LT, RST, High Country  | 5.3L V8, 6.2L V8, 3.0L 6 cyl Turbo Diesel                   | 4WD
      Cavalier          | compact    | 1995-2005 | Base, LS, Z24              | 2.2L 4 cyl, 2.4L 4 cyl
      Cobalt            | compact    | 2005-2010 | LS, LT, SS                 | 2.2L 4 cyl, 2.0L 4 cyl Turbo
      Cruze             | compact    | 2011-2015 | LS, LT, Eco                | 1.8L 4 cyl, 1.4L 4 cyl Turbo
      Cruze             | compact    | 2016-2019 | LS, LT, Premier            | 1.4L 4 cyl Turbo
      Malibu*           | midsize    | 1997-2003 | Base, LS                   | 2.4L 4 cyl, 3.1L V6
      Malibu*           | midsize    | 2004-2007 | LS, LT, Maxx               | 2.2L 4 cyl, 3.5L V6
      Malibu*           | midsize    | 2008-2012 | LS, LT, LTZ                | 2.4L 4 cyl, 3.6L V6
      Malibu*           | midsize    | 2013-2015 | LS, LT, LTZ                | 2.5L 4 cyl, 2.0L 4 cyl Turbo
      Malibu*           | midsize    | 2016-2025 | LS, LT, Premier            | 1.5L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Impala            | full size  | 2000-2005 | Base, LS                   | 3.4L V6, 3.8L V6
      Impala            | full size  | 2006-2013 | LS, LT, LTZ                | 3.5L V6, 3.6L V6
      Impala            | full size  | 2014-2020 | LS, LT, Premier            | 2.5L 4 cyl, 3.6L V6
      Camaro            | sports     | 1993-2002 | Base, RS, Z28              | 3.8L V6, 5.7L V8
      Camaro            | sports     | 2010-2015 | LS, LT, SS                 | 3.6L V6, 6.2L V8
      Camaro            | sports     | 2016-2024 | LT, SS, ZL1                | 2.0L 4 cyl Turbo, 3.6L V6, 6.2L V8
      Corvette          | sports     | 1997-2004 | Base, Z06                  | 5.7L V8
      Corvette          | sports     | 2005-2013 | Base, Grand Sport, Z06     | 6.0L V8, 6.2L V8, 7.0L V8
      Corvette          | sports     | 2014-2019 | Stingray, Grand Sport, Z06 | 6.2L V8
      Corvette          | sports     | 2020-2026 | Stingray                   | 6.2L V8
      Equinox*          | small SUV  | 2005-2009 | LS, LT                     | 3.4L V6
      Equinox*          | small SUV  | 2010-2017 | LS, LT, LTZ                | 2.4L 4 cyl, 3.6L V6
      Equinox*          | small SUV  | 2018-2024 | LS, LT, Premier            | 1.5L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Equinox*          | small SUV  | 2025-2026 | LT, RS, Activ              | 1.5L 4 cyl Turbo
      Traverse          | SUV        | 2009-2017 | LS, LT, LTZ                | 3.6L V6
      Traverse          | SUV        | 2018-2023 | LS, LT, Premier            | 3.6L V6
      Traverse          | SUV        | 2024-2026 | LS, LT, Z71                | 2.5L 4 cyl Turbo
      Express 2500      | van        | 2003-2020 | Cargo, LS, LT              | 4.8L V8, 6.0L V8                                            | RWD
      Express 2500      | van        | 2021-2026 | Cargo, LS                  | 4.3L V6, 6.6L V8                                            | RWD`,
  },
  Chrysler: {
    id: 14,
    vinStarts: '2C3 2C4',
    models: `
      300             | full size | 2005-2010 | Base, Touring, C           | 2.7L V6, 3.5L V6, 5.7L V8    | RWD
      300             | full size | 2011-2023 | Touring, Limited, S        | 3.6L V6, 5.7L V8             | RWD
      200             | midsize   | 2011-2014 | LX, Touring, Limited       | 2.4L 4 cyl, 3.6L V6
      200             | midsize   | 2015-2017 | LX, Limited, S, C          | 2.4L 4 cyl, 3.6L V6
      PT Cruiser      | compact   | 2001-2010 | Base, Touring, Limited, GT | 2.4L 4 cyl, 2.4L 4 cyl Turbo
      Sebring         | midsize   | 2007-2010 | Base, Touring, Limited     | 2.4L 4 cyl, 2.7L V6, 3.5L V6
      Town & Country* | van       | 1996-2007 | LX, LXi, Limited           | 3.3L V6, 3.8L V6
      Town & Country* | van       | 2008-2016 | LX, Touring, Limited       | 3.6L V6
      Pacifica        | van       | 2017-2026 | Touring, Limited, Pinnacle | 3.6L V6, 3.6L V6 Hybrid`,
  },
  Dodge: {
    id: 15,
    vinStarts: '2B3 1D7',
    models: `
      Ram 1500       | pickup    | 1994-2001 | WS, ST, SLT             | 3.9L V6, 5.2L V8, 5.9L V8                | 4WD
      Ram 1500       | pickup    | 2002-2008 | ST, SLT, Laramie        | 3.7L V6, 4.7L V8, 5.7L V8                | 4WD
      Ram 1500       | pickup    | 2009-2010 | ST, SLT, Laramie        | 3.7L V6, 4.7L V8, 5.7L V8                | 4WD
      Dakota         | pickup    | 1997-2004 | Base, Sport, SLT        | 3.9L V6, 4.7L V8                         | 4WD
      Dakota         | pickup    | 2005-2011 | ST, SLT, Laramie        | 3.7L V6, 4.7L V8                         | 4WD
      Neon           | compact   | 1995-2005 | Base, SXT, SRT-4        | 2.0L 4 cyl
      Dart           | compact   | 2013-2016 | SE, SXT, GT             | 2.0L 4 cyl, 2.4L 4 cyl, 1.4L 4 cyl Turbo
      Charger*       | full size | 2006-2010 | SE, SXT, R/T            | 2.7L V6, 3.5L V6, 5.7L V8                | RWD
      Charger*       | full size | 2011-2023 | SE, SXT, R/T, Scat Pack | 3.6L V6, 5.7L V8, 6.4L V8                | RWD
      Challenger     | sports    | 2009-2014 | SE, R/T, SRT8           | 3.5L V6, 5.7L V8, 6.1L V8
      Challenger     | sports    | 2015-2023 | SXT, R/T, Scat Pack     | 3.6L V6, 5.7L V8, 6.4L V8
      Grand Caravan* | van       | 1996-2000 | Base, SE, LE            | 3.0L V6, 3.3L V6, 3.8L V6
      Grand Caravan* | van       | 2001-2007 | SE, SXT                 | 3.3L V6, 3.8L V6
      Grand Caravan* | van       | 2011-2020 | SE, SXT, R/T            | 3.6L V6
      Journey        | small SUV | 2009-2020 | SE, SXT, Crossroad      | 2.4L 4 cyl, 3.6L V6
      Durango        | SUV       | 1998-2003 | SLT, SLT Plus           | 4.7L V8, 5.9L V8                         | 4WD
      Durango        | SUV       | 2011-2026 | SXT, GT, Citadel, R/T   | 3.6L V6, 5.7L V8                         | AWD`,
  },
  Ford: {
    id: 16,
    vinStarts: '1FA 1FT',
    models: `
      F-150*           | pickup     | 1990-1996 | XL, XLT, Lariat              | 4.9L 6 cyl, 5.0L V8, 5.8L V8                                | 4WD
      F-150*           | pickup     | 1997-2003 | XL, XLT, Lariat              | 4.2L V6, 4.6L V8, 5.4L V8                                   | 4WD
      F-150*           | pickup     | 2004-2008 | XL, STX, XLT, Lariat         | 4.2L V6, 4.6L V8, 5.4L V8                                   | 4WD
      F-150*           | pickup     | 2009-2010 | XL, STX, XLT, Lariat         | 4.6L V8, 5.4L V8                                            | 4WD
      F-150*           | pickup     | 2011-2014 | XL, STX, XLT, FX4, Lariat    | 3.7L V6, 5.0L V8, 3.5L V6 Turbo, 6.2L V8                    | 4WD
      F-150*           | pickup     | 2015-2020 | XL, XLT, Lariat, King Ranch  | 2.7L V6 Turbo, 3.5L V6, 3.5L V6 Turbo, 5.0L V8              | 4WD
      F-150*           | pickup     | 2021-2026 | XL, XLT, Lariat, Platinum    | 2.7L V6 Turbo, 3.5L V6 Turbo, 3.5L V6 Turbo Hybrid, 5.0L V8 | 4WD
      F-250 Super Duty | big pickup | 1999-2007 | XL, XLT, Lariat              | 5.4L V8, 6.8L V10, 6.0L V8 Turbo Diesel                     | 4WD
      F-250 Super Duty | big pickup | 2008-2010 | XL, XLT, Lariat              | 5.4L V8, 6.8L V10, 6.4L V8 Turbo Diesel                     | 4WD
      F-250 Super Duty | big pickup | 2011-2022 | XL, XLT, Lariat              | 6.2L V8, 6.7L V8 Turbo Diesel                               | 4WD
      F-250 Super Duty | big pickup | 2023-2026 | XL, XLT, Lariat              | 6.8L V8, 7.3L V8, 6.7L V8 Turbo Diesel                      | 4WD
      Ranger           | pickup     | 1993-1997 | XL, XLT, Splash              | 2.3L 4 cyl, 3.0L V6, 4.0L V6                                | RWD
      Ranger           | pickup     | 1998-2011 | XL, XLT, Edge                | 2.3L 4 cyl, 3.0L V6, 4.0L V6                                | RWD
      Ranger           | pickup     | 2019-2023 | XL, XLT, Lariat              | 2.3L 4 cyl Turbo                                            | 4WD
      Ranger           | pickup     | 2024-2026 | XL, XLT, Lariat, Raptor      | 2.3L 4 cyl Turbo, 2.7L V6 Turbo                             | 4WD
      Maverick         | pickup     | 2022-2026 | XL, XLT, Lariat              | 2.5L 4 cyl Hybrid, 2.0L 4 cyl Turbo                         | FWD
      Explorer*        | SUV        | 1991-1994 | Base, XLT, Eddie Bauer       | 4.0L V6                                                     | 4WD
      Explorer*        | SUV        | 1995-2001 | XL, XLT, Eddie Bauer         | 4.0L V6, 5.0L V8                                            | 4WD
      Explorer*        | SUV        | 2002-2010 | XLS, XLT, Eddie Bauer        | 4.0L V6, 4.6L V8                                            | 4WD
      Explorer*        | SUV        | 2011-2019 | Base, XLT, Limited           | 2.0L 4 cyl Turbo, 3.5L V6, 3.5L V6 Turbo
      Explorer*        | SUV        | 2020-2026 | Base, XLT, Limited, ST       | 2.3L 4 cyl Turbo, 3.0L V6 Turbo                             | RWD
      Escape*          | small SUV  | 2001-2008 | XLS, XLT, Limited            | 2.3L 4 cyl, 3.0L V6
      Escape*          | small SUV  | 2009-2012 | XLS, XLT, Limited            | 2.5L 4 cyl, 3.0L V6
      Escape*          | small SUV  | 2013-2019 | S, SE, Titanium              | 2.5L 4 cyl, 1.6L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Escape*          | small SUV  | 2020-2026 | S, SE, SEL, Titanium         | 1.5L 3 cyl Turbo, 2.0L 4 cyl Turbo, 2.5L 4 cyl Hybrid
      Expedition       | SUV        | 1997-2002 | XLT, Eddie Bauer             | 4.6L V8, 5.4L V8                                            | 4WD
      Expedition       | SUV        | 2003-2014 | XLT, Limited, King Ranch     | 5.4L V8                                                     | 4WD
      Expedition       | SUV        | 2015-2026 | XLT, Limited, Platinum       | 3.5L V6 Turbo                                               | 4WD
      Edge             | small SUV  | 2007-2014 | SE, SEL, Limited             | 3.5L V6
      Edge             | small SUV  | 2015-2024 | SE, SEL, Titanium, ST        | 2.0L 4 cyl Turbo, 3.5L V6, 2.7L V6 Turbo
      Bronco           | SUV        | 1990-1996 | Base, XLT, Eddie Bauer       | 5.0L V8, 5.8L V8                                            | 4WD
      Bronco           | SUV        | 2021-2026 | Base, Big Bend, Wildtrak     | 2.3L 4 cyl Turbo, 2.7L V6 Turbo                             | 4WD
      Focus            | compact    | 2000-2007 | LX, SE, ZX3                  | 2.0L 4 cyl, 2.3L 4 cyl
      Focus            | compact    | 2008-2011 | S, SE, SES                   | 2.0L 4 cyl
      Focus            | compact    | 2012-2018 | S, SE, Titanium, ST          | 2.0L 4 cyl, 2.0L 4 cyl Turbo
      Fusion*          | midsize    | 2006-2009 | S, SE, SEL                   | 2.3L 4 cyl, 3.0L V6
      Fusion*          | midsize    | 2010-2012 | S, SE, SEL, Sport            | 2.5L 4 cyl, 3.0L V6, 3.5L V6
      Fusion*          | midsize    | 2013-2020 | S, SE, Titanium              | 2.5L 4 cyl, 1.5L 4 cyl Turbo, 2.0L 4 cyl Turbo
      Taurus           | midsize    | 1992-1995 | GL, LX                       | 3.0L V6, 3.8L V6
      Taurus           | midsize    | 1996-2007 | LX, SE, SES                  | 3.0L V6
      Taurus           | full size  | 2010-2019 | SE, SEL, Limited, SHO        | 3.5L V6, 3.5L V6 Turbo
      Crown Victoria   | full size  | 1992-1997 | Base, LX, Police Interceptor | 4.6L V8                                                     | RWD
      Crown Victoria   | full size  | 1998-2011 | Base, LX, Police Interceptor | 4.6L V8                                                     | RWD
      Mustang*         | sports     | 1990-1993 | LX, GT                       | 2.3L 4 cyl, 5.0L V8
      Mustang*         | sports     | 1994-2004 | Base, GT, Cobra              | 3.8L V6, 4.6L V8
      Mustang*         | sports     | 2005-2010 | Base, GT                     | 4.0L V6, 4.6L V8
      Mustang*         | sports     | 2011-2014 | Base, GT                     | 3.7L V6, 5.0L V8
      Mustang*         | sports     | 2015-2023 | EcoBoost, GT                 | 2.3L 4 cyl Turbo, 5.0L V8
      Mustang*         | sports     | 2024-2026 | EcoBoost, GT, Dark Horse     | 2.3L 4 cyl Turbo, 5.0L V8
      Transit-250      | van        | 2015-2019 | Base                         | 3.7L V6, 3.5L V6 Turbo, 3.2L 5 cyl Turbo Diesel             | RWD
      Transit-250      | van        | 2020-2026 | Base                         | 3.5L V6, 3.5L V6 Turbo                                      | RWD`,
  },
  GMC: {
    id: 17,
    vinStarts: '1GT',
    models: `
      Sierra 1500* | pickup    | 1999-2006 | SL, SLE, SLT           | 4.3L V6, 4.8L V8, 5.3L V8          | 4WD
      Sierra 1500* | pickup    | 2007-2013 | WT, SLE, SLT, Denali   | 4.3L V6, 4.8L V8, 5.3L V8, 6.2L V8 | 4WD
      Sierra 1500* | pickup    | 2014-2018 | Base, SLE, SLT, Denali | 4.3L V6, 5.3L V8, 6.2L V8          | 4WD
      Sierra 1500* | pickup    | 2019-2026 | Base, SLE, AT4, Denali | 2.7L 4 cyl Turbo, 5.3L V8, 6.2L V8 | 4WD
      Yukon        | SUV       | 2000-2006 | SLE, SLT, Denali       | 4.8L V8, 5.3L V8, 6.0L V8          | 4WD
      Yukon        | SUV       | 2007-2014 | SLE, SLT, Denali       | 5.3L V8, 6.2L V8                   | 4WD
      Yukon        | SUV       | 2015-2026 | SLE, SLT, Denali       | 5.3L V8, 6.2L V8                   | 4WD
      Acadia       | SUV       | 2007-2016 | SLE, SLT, Denali       | 3.6L V6
      Acadia       | small SUV | 2017-2023 | SL, SLE, SLT, Denali   | 2.5L 4 cyl, 3.6L V6
      Terrain      | small SUV | 2010-2017 | SLE, SLT, Denali       | 2.4L 4 cyl, 3.6L V6
      Terrain      | small SUV | 2018-2026 | SLE, SLT, Denali       | 1.5L 4 cyl Turbo
      Canyon       | pickup    | 2015-2022 | Base, SLE, Denali      | 2.5L 4 cyl, 3.6L V6                | 4WD`,
  },
  Jeep: {
    id: 18,
    vinStarts: '1C4',
    drive: '4WD',
    models: `
      Cherokee        | small SUV | 1990-1996 | Base, Sport, Laredo        | 2.5L 4 cyl, 4.0L 6 cyl
      Cherokee        | small SUV | 1997-2001 | SE, Sport, Classic         | 2.5L 4 cyl, 4.0L 6 cyl
      Cherokee        | small SUV | 2014-2023 | Sport, Latitude, Trailhawk | 2.4L 4 cyl, 3.2L V6, 2.0L 4 cyl Turbo
      Grand Cherokee* | SUV       | 1993-1998 | Laredo, Limited            | 4.0L 6 cyl, 5.2L V8
      Grand Cherokee* | SUV       | 1999-2004 | Laredo, Limited            | 4.0L 6 cyl, 4.7L V8
      Grand Cherokee* | SUV       | 2005-2010 | Laredo, Limited, Overland  | 3.7L V6, 4.7L V8, 5.7L V8
      Grand Cherokee* | SUV       | 2011-2021 | Laredo, Limited, Overland  | 3.6L V6, 5.7L V8, 3.0L V6 Turbo Diesel
      Grand Cherokee* | SUV       | 2022-2026 | Laredo, Limited, Summit    | 3.6L V6
      Wrangler*       | SUV       | 1991-1995 | S, SE, Sahara              | 2.5L 4 cyl, 4.0L 6 cyl
      Wrangler*       | SUV       | 1997-2006 | SE, Sport, Sahara, Rubicon | 2.5L 4 cyl, 4.0L 6 cyl
      Wrangler*       | SUV       | 2007-2011 | X, Sahara, Rubicon         | 3.8L V6
      Wrangler*       | SUV       | 2012-2018 | Sport, Sahara, Rubicon     | 3.6L V6
      Wrangler*       | SUV       | 2019-2026 | Sport, Sahara, Rubicon     | 3.6L V6, 2.0L 4 cyl Turbo
      Liberty         | small SUV | 2002-2007 | Sport, Limited, Renegade   | 3.7L V6
      Liberty         | small SUV | 2008-2012 | Sport, Limited             | 3.7L V6
      Compass         | small SUV | 2007-2016 | Sport, Latitude, Limited   | 2.0L 4 cyl, 2.4L 4 cyl
      Compass         | small SUV | 2017-2026 | Sport, Latitude, Trailhawk | 2.4L 4 cyl, 2.0L 4 cyl Turbo
      Patriot         | small SUV | 2007-2017 | Sport, Latitude, Limited   | 2.0L 4 cyl, 2.4L 4 cyl
      Renegade        | small SUV | 2015-2023 | Sport, Latitude, Trailhawk | 2.4L 4 cyl, 1.3L 4 cyl Turbo
      Gladiator       | pickup    | 2020-2026 | Sport, Overland, Rubicon   | 3.6L V6`,
  },
  Lincoln: {
    id: 19,
    vinStarts: '1LN 5LM',
    models: `
      Town Car  | full size | 1991-1997 | Executive, Signature, Cartier | 4.6L V8                   | RWD
      Town Car  | full size | 1998-2011 | Executive, Signature, Cartier | 4.6L V8                   | RWD
      Navigator | SUV       | 2003-2014 | Luxury, Ultimate              | 5.4L V8                   | 4WD
      Navigator | SUV       | 2015-2026 | Select, Reserve               | 3.5L V6 Turbo             | 4WD
      MKZ       | midsize   | 2007-2012 | Base                          | 3.5L V6
      MKZ       | midsize   | 2013-2020 | Base, Reserve                 | 2.0L 4 cyl Turbo, 3.7L V6`,
  },
  Mercury: {
    id: 20,
    vinStarts: '2ME 4M2',
    models: `
      Grand Marquis | full size | 1992-2011 | GS, LS        | 4.6L V8             | RWD
      Sable         | midsize   | 1996-2005 | GS, LS        | 3.0L V6
      Milan         | midsize   | 2006-2011 | Base, Premier | 2.5L 4 cyl, 3.0L V6`,
  },
  Pontiac: {
    id: 21,
    vinStarts: '1G2 5Y2',
    models: `
      Grand Am   | midsize | 1992-1998 | SE, GT                  | 2.4L 4 cyl, 3.1L V6
      Grand Am   | midsize | 1999-2005 | SE, GT                  | 2.2L 4 cyl, 3.4L V6
      Grand Prix | midsize | 1997-2008 | SE, GT, GTP             | 3.8L V6, 3.8L V6 Supercharged
      G6         | midsize | 2005-2010 | Base, GT, GTP           | 2.4L 4 cyl, 3.5L V6
      Vibe       | compact | 2003-2008 | Base, GT                | 1.8L 4 cyl
      Vibe       | compact | 2009-2010 | Base, GT                | 1.8L 4 cyl, 2.4L 4 cyl
      Firebird   | sports  | 1993-2002 | Base, Formula, Trans Am | 3.8L V6, 5.7L V8`,
  },
  Ram: {
    id: 22,
    vinStarts: '1C6 3C6',
    drive: '4WD',
    models: `
      1500*          | pickup     | 2011-2018 | Tradesman, Big Horn, Laramie        | 3.6L V6, 5.7L V8, 3.0L V6 Turbo Diesel
      1500*          | pickup     | 2019-2026 | Tradesman, Big Horn, Laramie, Rebel | 3.6L V6, 5.7L V8
      2500           | big pickup | 2011-2018 | Tradesman, SLT, Laramie             | 5.7L V8, 6.4L V8, 6.7L 6 cyl Turbo Diesel
      2500           | big pickup | 2019-2026 | Tradesman, Big Horn, Laramie        | 6.4L V8, 6.7L 6 cyl Turbo Diesel
      ProMaster 1500 | van        | 2014-2026 | Base                                | 3.6L V6                                   | FWD`,
  },
  Saturn: {
    id: 23,
    vinStarts: '1G8 5GZ',
    models: `
      SL  | compact   | 1991-2002 | Base, SL1, SL2 | 1.9L 4 cyl
      Ion | compact   | 2003-2007 | 1, 2, 3        | 2.2L 4 cyl
      Vue | small SUV | 2002-2007 | Base, Red Line | 2.2L 4 cyl, 3.5L V6`,
  },
  Tesla: {
    id: 24,
    vinStarts: '5YJ 7SA',
    drive: 'AWD',
    models: `
      Model S | full size | 2012-2026 | Base, Long Range, Performance | Electric
      Model 3 | midsize   | 2017-2026 | Base, Long Range, Performance | Electric
      Model Y | small SUV | 2020-2026 | Long Range, Performance       | Electric`,
  },
};
