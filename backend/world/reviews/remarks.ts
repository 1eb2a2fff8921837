/** How satisfied the reviewer is. */
export type Mood = 'good' | 'mixed' | 'bad';
/**
 * All three moods are required here, so the compiler reports a table that lacks one. The lists
 * must not be empty either, which the type doesn't check: pickOne takes a remainder by the length
 * of the list, and with a length of 0 it would return undefined as the title or text of a review.
 * Only the table for the shelves is Partial, because writeText falls back to an empty list there
 * and can do without a special remark.
 */
type Remarks = Record<Mood, string[]>;

/** For all products. */
export const titles: Remarks = {
  good: [
    'Does exactly what it should',
    'Great for the money',
    'Would buy again',
    'Five stars from my driveway',
    'No complaints',
    'Just what I needed',
    'Solid quality',
    'My go-to brand',
    'Happy with it so far',
    'good stuff',
    'Highly recommend',
    'Wish I had bought it sooner',
    'Exactly as described',
  ],
  mixed: [
    'OK for the price',
    'Does the job, barely',
    'Good, but poor packaging',
    'It’s alright',
    'Not bad, not great',
  ],
  bad: [
    'Didn’t last',
    'Expected better',
    'Back to the store it went',
    'Not what the picture shows',
    'Disappointed',
    'Would not buy again',
    'Save your money',
  ],
};

/** Only for parts that are built into a car. */
export const partTitles: Remarks = {
  good: [
    'Perfect fit',
    'Better than what came off the car',
    'Saved me a trip to the dealer',
    'Easy Saturday job',
    'Works like new again',
    'Right part, right away',
    'Shop wanted three times as much',
  ],
  mixed: ['Took some persuading', 'Fits, more or less'],
  bad: ['Failed after two months', 'Had to do the job twice', 'Save yourself the work'],
};

/**
 * Used for every product, so a remark here must suit a bottle of soap as well as a brake pad. Each
 * one needs its own full stop and must make sense alone and next to any other, because writeText
 * joins remarks with a space, in varying company. The mood 'mixed' stands for a rating of exactly
 * 3, which is why a remark there can speak of three stars. Adding or removing a remark changes the
 * length of the list, which is part of the key that pickOne starts from, so existing sample
 * reviews get other texts.
 */
export const generalRemarks: Remarks = {
  good: [
    'Ordered at lunch, picked it up on the way home.',
    'I have bought it three times now and was never let down.',
    'Came a day early and well packed.',
    'My neighbor saw it and went to get the same.',
    'Half a year in and still no problems.',
    'My dad swore by this brand, and now I know why.',
    'Thanks to the other reviewers, you were right.',
    'We use it in our shop all the time.',
    'Would give it six stars if I could.',
    'Cheaper than online, and I had it the same day.',
    'Don’t overthink it, just get it.',
  ],
  mixed: [
    'The box was pretty beat up, what was in it was fine.',
    'For this price I won’t complain too much.',
    'I will see how long it holds.',
    'The expensive one is probably worth the extra money.',
    'Three stars, because it isn’t what I would call great.',
  ],
  bad: [
    'The store took it back without a fuss, so one star for them.',
    'Maybe I just got a bad one.',
    'Waiting for a refund now.',
    'Spend the extra twenty bucks on the better one.',
    'I really wanted to like it.',
  ],
};

/**
 * These join the general remarks for products that isBuiltIn accepts, and both form one list for
 * pickOne. For a good review that makes 11 general and 8 part remarks, 19 in all. If the starting
 * number is 40, turn 0 takes index 40 % 19 = 2, the third general remark, and turn 9 takes 49 % 19
 * = 11, the first one here. Remarks about fitting, instructions or hardware belong here and not in
 * the general list, where they would also turn up under products that nobody installs.
 */
export const partRemarks: Remarks = {
  good: [
    'The guys at the counter checked that it was the right one before I paid.',
    'Looked identical to what came out.',
    'Everything I needed was in the box.',
    'Took me 40 minutes, and I am no mechanic.',
    'Put it in last fall, made it through the winter just fine.',
    'Watched one video and did it myself.',
    'Warranty was the reason I picked this brand. Haven’t needed it.',
    'A lot less than at the dealer.',
  ],
  mixed: [
    'Instructions would have been nice.',
    'Fits my car, but only just.',
    'Had to go back for the hardware, which isn’t included.',
    'Ask at the store before you order, there are two versions.',
  ],
  bad: [
    'I don’t have time to do everything twice.',
    'What I took out was in better shape.',
    'Said it fits my car. It does not.',
  ],
};

/** Remarks for one shelf or group of shelves, by its name. */
export const shelfRemarks: Record<string, Partial<Remarks>> = {
  Brakes: {
    good: [
      'The pedal feels like it did when the truck was new.',
      'Did the whole front axle in the driveway in under two hours.',
      'I tow a camper through the mountains, and my brakes don’t fade on me anymore.',
    ],
    bad: ['The car pulls to the left since I put it in.'],
  },
  'Brake Pads': {
    good: [
      'No squeal, no dust.',
      'Bedded them in like the sheet says, and it stops straight and quiet.',
      'Hardware was in the box, which you can’t take for granted anymore.',
      '15,000 miles so far and plenty of meat left.',
    ],
    mixed: [
      'They stop fine but throw a lot of dust on the wheels.',
      'Squeaked for the first week, then went quiet.',
      'Had to file down one edge before it would slide in.',
    ],
    bad: [
      'Started grinding after 4,000 miles.',
      'Squeals at every stop sign, the whole street knows I’m home.',
    ],
  },
  'Brake Rotors': {
    good: [
      'Shimmy at highway speed is completely gone.',
      'The coating keeps the rust off, even behind open spokes.',
    ],
    mixed: ['Wipe the oil off before you mount them, nobody tells you.'],
    bad: ['Warped within one summer, the steering wheel shakes worse than before.'],
  },
  'Brake Calipers': {
    good: ['Bled the line, pumped the pedal, done. Wheel runs cool again.'],
    mixed: ['Bracket came without the slide pins.'],
    bad: ['Seized up after one winter.'],
  },
  'Batteries, Starting & Charging': {
    good: ['They tested my old one for free and it really was dead, so no upsell here.'],
    bad: ['Dead on a Monday morning, five weeks after I put it in.'],
  },
  Batteries: {
    good: [
      'Ten below this morning, and it fired right up.',
      'Car sat at the airport for three weeks and started on the first turn.',
      'Don’t forget to bring the old one like I did, you get money back for it.',
    ],
    mixed: ['Heavier than it looks, bring a friend.', 'Fine in summer. Ask me again in January.'],
    bad: ['Terminals are on the wrong side for my car.'],
  },
  Alternators: {
    good: ['Voltage reads a steady 14.2 now.', 'Plug matched, battery light is off.'],
    mixed: ['Had to swap the pulley over from my old one.'],
    bad: ['Whines so loud that I can’t hear the radio.'],
  },
  Starters: {
    good: [
      'Cranks like it means it, no more clicking.',
      'Two bolts and one wire. Getting there was the hard part.',
    ],
    mixed: ['Sounds different than the old one, but it turns.'],
    bad: ['Clicks just like the one I replaced.'],
  },
  Filters: {
    good: [
      'Same quality as the original for half the money.',
      'I buy three at a time, so there’s always one on the shelf.',
    ],
    mixed: ['A little thinner than the original.'],
  },
  'Oil Filters': {
    good: [
      'Spins off by hand at the next change, which says a lot.',
      'I change it every 5,000 miles and the engine has 240,000 on it.',
    ],
    mixed: ['The ends are slippery when your hands are oily.'],
    bad: ['Leaked at the seal, and I had oil all over the driveway.'],
  },
  'Engine Air Filters': {
    good: [
      'Drops in without tools, two minutes and done.',
      'You should have seen the old one. There was a mouse nest in it.',
    ],
    mixed: ['Had to squeeze it to get the box closed.'],
    bad: ['About half an inch too short, so the dirt goes around it.'],
  },
  'Cabin Air Filters': {
    good: [
      'Air smells clean again, no more wet dog.',
      'The dealer wanted $80 for this. It’s behind the glove box, folks.',
    ],
    mixed: ['No arrow on it, so I had to guess which way is up.'],
    bad: ['Frame is so flimsy that it bent on the way in.'],
  },
  'Ignition & Engine Management': {
    good: [
      'Check engine light gone, wife happy.',
      'Got two miles per gallon back.',
      'Passed emissions the day after.',
    ],
    mixed: ['The light came back once, then stayed off.'],
    bad: ['Same code came back after 300 miles.'],
  },
  'Spark Plugs': {
    good: [
      'Idles so smooth now that I thought it had stalled.',
      'Gap was right out of the box, I checked every one.',
    ],
    bad: ['Runs rougher than before, put my old ones back in.'],
  },
  'Ignition Coils': {
    good: ['Misfire on number three gone in ten minutes.', 'The connector clicked right in.'],
    bad: ['One out of four was dead right out of the box.'],
  },
  'Oxygen Sensors': {
    good: ['Get the special socket, then it’s a five minute job.'],
    mixed: ['Wire is shorter than on the original.'],
  },
  'Belts & Cooling': {
    good: ['Needle sits right in the middle now, even in traffic with the AC on.'],
    mixed: ['One edge was a hair off, nothing a file couldn’t fix.'],
    bad: ['Was stuck on the freeway with my kids in the car.'],
  },
  'Serpentine Belts': {
    good: ['No more squeal when I start it in the morning.', 'Take a picture of the routing first!'],
    bad: ['Stretched after a month and squeals again.'],
  },
  Radiators: {
    good: ['Hoses went right on, not a drop on the garage floor since.'],
    mixed: ['Fins were bent in one corner, combed them straight.'],
    bad: ['Leaked from the seam in the first week.'],
  },
  'Water Pumps': {
    good: ['All the holes lined up, gasket was included.'],
    mixed: ['The gasket in the box is paper thin, I used my own.'],
    bad: ['Bearing started to whine after a month.'],
  },
  Thermostats: {
    good: ['Heater blows hot again after two winters of freezing.'],
    bad: ['Stuck open from day one.'],
  },
  'Suspension & Steering': {
    good: [
      'Rusty bolts were the hard part, the new part went right in.',
      'Get an alignment afterwards, then it tracks dead straight.',
    ],
    bad: ['Noise is back after one winter.', 'Threads were damaged, couldn’t get the nut on.'],
  },
  'Struts & Shocks': {
    good: ['Rides like a new car, and speed bumps don’t scare me anymore.'],
    mixed: [
      'A bit stiffer than the original, you get used to it.',
      'Sits half an inch higher than the other side.',
    ],
    bad: ['Leaking already.'],
  },
  'Control Arms': {
    good: ['The clunk over potholes is gone.', 'Ball joint was already in it, so no press needed.'],
  },
  'Wheel Hubs': { good: ['That hum at 50 mph is finally gone.'], mixed: ['ABS cable is a tight fit.'] },
  'CV Axles': { good: ['No more clicking in the parking garage.'], bad: ['Boot tore within 6,000 miles.'] },
  'Wiper Blades': {
    good: [
      'Drove through a downpour last night and saw everything.',
      'Not one streak, and it’s dead quiet.',
      'Clicked on in the parking lot, took longer to open the package.',
      'Made it through road salt and ice without tearing.',
    ],
    mixed: ['Chatters a little when it’s barely raining.', 'Good for about six months.'],
    bad: ['Streaks right at eye level, of course.', 'Came off on the highway, in the rain.'],
  },
  'Headlight Bulbs': {
    good: [
      'I can finally see deer before they see me.',
      'Nice white light without blinding everybody.',
      'Don’t touch the glass, and it will last.',
    ],
    mixed: ['Brighter, but not as white as in the picture.'],
    bad: ['Burned out after three weeks.'],
  },
  'Fuel Pumps': {
    good: ['Starts on the first try, no more priming it three times.', 'Gauge reads correctly again too.'],
    mixed: ['Hums a bit louder than the old one.'],
    bad: ['Left me on the side of the road after two tanks.'],
  },
  Mufflers: {
    good: ['My neighbors wave at me again.', 'Slid right on, clamps held, no welding.'],
    mixed: ['Pipe was an inch long, nothing a hacksaw can’t fix.'],
    bad: ['Rusted through in a year.'],
  },
  'Oils & Fluids': {
    good: [
      'Same spec as the big names, for less.',
      'I buy two every time it’s on sale.',
      'Pours without glugging all over the engine.',
    ],
    mixed: ['Can’t tell a difference, but the price is right.', 'The cap leaked a little in my trunk.'],
    bad: ['Seal under the cap was broken when I got it.', 'Box was soaked and the bottle half empty.'],
  },
  'Motor Oil': {
    good: [
      '180,000 miles and it doesn’t burn a drop between changes.',
      'Quieter at cold start, you can hear it.',
      'They take the old oil back at the store, which is great.',
    ],
  },
  'Washer Fluid': { good: ['Took love bugs off like nothing.'], bad: ['Froze in the lines at 20 degrees.'] },
  'Car Wash & Wax': {
    good: ['A little goes a long way.', 'Always have some in the garage.'],
    mixed: ['Works, but needs two passes.'],
    bad: ['Can’t see that it did anything.'],
  },
  'Car Wash Soap': {
    good: ['Smells great, and my kids suddenly want to wash the car.', 'Got a whole winter of salt off.'],
    bad: ['Left spots that I had to polish out.'],
  },
  'Car Wax': {
    good: ['My black truck looks wet when it’s dry.', 'Water still beads after two months of commuting.'],
    mixed: ['Leaves a white film on black trim.'],
  },
  'Brake & Parts Cleaner': {
    good: ['Ten years of grime gone in one afternoon.'],
    bad: ['Nozzle broke on the first day, can still full.'],
  },
  'Penetrating Oil': { good: ['A bolt that beat me for two days came loose in ten minutes.'] },
  'Hand Tools': {
    good: [
      'Survived being dropped, rained on and lent to my brother-in-law.',
      'Bought it for one job, used it for twenty.',
    ],
    mixed: ['Good steel, cheap case.'],
  },
  'Socket Sets': {
    good: ['Every size I reach for is really in there.', 'Replaced a whole drawer.'],
    bad: ['Ratchet slipped and so did my knuckles.', 'A socket split on the second lug nut.'],
  },
  'Torque Wrenches': {
    good: ['Clicks clearly, you can’t miss it.'],
    bad: ['Never clicked. Stripped a bolt.'],
  },
  'Screwdriver Sets': { good: ['Tips bite and don’t slip.'], bad: ['Tips rounded off in a week.'] },
  'Floor Jacks': {
    good: ['Goes under my low car without driving on boards.', 'Heavier than I thought, in a good way.'],
    bad: ['Sinks slowly. Not something you want above you.'],
  },
  'Jump Starters': {
    good: [
      'Got my neighbor’s dead SUV going in ten seconds.',
      'Lives in my trunk now, I feel better on long trips.',
    ],
    bad: ['Won’t hold a charge anymore.'],
  },
  'Code Readers': {
    good: ['Told me what the dealer wanted $140 to tell me.', 'Paid for itself the first time I used it.'],
    mixed: ['Does what it says, the manual is a joke.'],
  },
  'Work Lights': {
    good: ['Magnet holds it under the hood, both hands free.'],
    mixed: ['Could last longer on one charge.'],
  },
  'Phone Mounts': {
    good: ['Stays put, even on gravel roads.'],
    bad: ['Dropped my phone on the first bump.'],
  },
  'Air Fresheners': { good: ['My gym bag lost.'], mixed: ['Strong for two days, then gone.'] },
  'Floor Mats & Liners': {
    good: ['Two dogs and three kids later it still looks good.', 'Hosed it off, good as new.'],
    mixed: ['Came folded, needs a day in the sun to lie flat.', 'Smells like a new tire for the first week.'],
    bad: ['Slides under the pedals. Dangerous.'],
  },
  'Seats & Steering': {
    good: ['Makes a twelve-year-old car feel new.', 'Soft, and not too hot in summer.'],
    bad: ['Seam opened after a month.'],
  },
  'Car Covers': { good: ['Dry underneath after a week of rain.'], bad: ['Took off in the first storm.'] },
  'Side Mirrors': {
    good: ['Can’t tell it from the other side.'],
    mixed: ['Comes black, I painted it myself.'],
  },
  'Trailer Hitches': {
    good: ['Two people, six bolts, one hour.', 'Pulled the boat to the lake the same weekend.'],
  },
  'Tow Straps': { good: ['Got a pickup twice my size out of the mud.'] },
  'Tonneau Covers': { good: ['Groceries stay dry now.'], mixed: ['A few drops get in at the corners.'] },
  'Cold Air Intakes': { good: ['Sounds mean. My wife asked what broke.'] },
  'Exhaust Tips': { good: ['Covers up the ugly pipe, stays shiny.'] },
  'Lift Kits': { good: ['Finally sits level. Looks like it should have from the factory.'] },
};

/**
 * sampleReviews moves five names ahead with each review. The list has 37 names, which shares no
 * factor with 5, so the first 37 reviews of a product all have different names, and the 38th
 * starts over. Keep the length from becoming a multiple of 5: with 40 names, one product would
 * only ever see 8 of them. The last name is much longer than the others and is passed on uncut, so
 * whatever shows a nickname has to cope with its length.
 */
export const nicknames = [
  'Mike R',
  'garage_dad',
  'Tina from Omaha',
  'F150Dave',
  'Luis M',
  'wrenchbender62',
  'Kayla',
  'OldManRiver',
  'HondaHank',
  'Priya S',
  'BigSkyTom',
  'jen_k',
  'Rusty Bolts',
  'Carl',
  'weekendwarrior',
  'Marisol G',
  'DIYDiane',
  'Tyrone W',
  'snowbelt steve',
  'Nguyen T',
  'Becky B',
  'turbotim',
  'Sgt Miller',
  'grandma drives stick',
  'AJ',
  'Camry4Life',
  'Omar',
  'ShadeTreeShawn',
  'Pat in Des Moines',
  'Wendy L',
  'hotrodhelen',
  'Joe',
  'SilveradoSue',
  'Derek P',
  'mechanic_in_training',
  'Ana',
  'Fleet Manager Kim who looks after forty delivery vans',
];
