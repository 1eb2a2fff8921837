/*
 * Builds the repair instructions for one vehicle from a fixed table of texts with placeholders in
 * braces. The table is nested as chapter, section, title and list of steps, and it is never
 * changed: each call maps it to new arrays of named objects. The facts of the vehicle are read
 * once and put into the steps by fillTemplate, whose undefined result means that a step can't be
 * filled. Such a step removes its whole title, and the loss then moves outward, since sections
 * without titles and chapters without sections are dropped too. What remains keeps the order in
 * which the table is written.
 */
import type { Vehicle } from '../types';
import { fillTemplate, readFacts } from './facts';

/** Chapters, sections, titles, and the steps under each title. */
const guide: Record<string, Record<string, Record<string, string[]>>> = {
  'General Maintenance': {
    'Engine Oil': {
      'Checking the Oil Level': [
        'Park on level ground and switch the engine off. Wait five minutes, so that the oil runs back into the pan.',
        'Pull the dipstick out, wipe it, push it all the way in and pull it out again.',
        'The level belongs between the two marks. From one mark to the other is about one quart.',
        'Top up with {oil}, a little at a time, and check again. Never fill above the upper mark.',
      ],
      'Changing Oil and Filter': [
        'Run the engine for a few minutes. Warm oil takes the dirt along.',
        'Raise the front on ramps or stands, and set the parking brake. Never rely on a jack alone.',
        'Place a pan under the drain plug, open the plug and let the oil run out.',
        'Unscrew the filter. Check that its seal came off with it. Oil the new seal with a finger, and tighten the new filter by hand.',
        'Close the drain plug with a new washer. Fill in {oilAmount} of {oil}.',
        'Start the engine, look for leaks, switch it off and check the level. Take the old oil to any store.',
      ],
    },
    'Wipers and Filters': {
      'Replacing the Wiper Blades': [
        'This vehicle takes blades of {wipers}.',
        'Lift the arm off the glass and lay a towel under it. An arm that snaps back can break the windshield.',
        'Press the tab where the blade meets the arm, and slide the blade off.',
        'Slide the new blade on until it clicks. Lower the arm gently and try the wipers with washer fluid.',
      ],
      'Replacing the Cabin Air Filter': [
        'Empty the glove box and let it swing down past its stops.',
        'Open the cover behind it and pull the old filter straight out. Remember which way its arrow points.',
        'Slide the new filter in with its arrow the same way, and close the cover.',
      ],
    },
  },
  Brakes: {
    'Disc Brakes': {
      'Inspecting Pads and Rotors': [
        'Loosen the wheel nuts, raise the vehicle, set it on stands and take the wheel off.',
        'Look at the pads through the opening of the caliper. Replace them when less than {padLimit} is left.',
        'Run a fingernail over the cold rotor. Replace it when it catches in grooves, or when it is blue or cracked.',
        'Tighten the wheel nuts crosswise to {wheelTorque}.',
      ],
      'Replacing the Pads': [
        'Work on one side at a time, so that the other one shows how everything goes together.',
        'Take out the lower bolt of the caliper and swing the caliper up. Never let it hang from its hose.',
        'Press the piston back slowly, with an old pad between it and the clamp. Watch the level in the reservoir.',
        'Grease the slides, set the new pads in with their new hardware, and close the caliper.',
        'Pump the pedal until it is firm before you move the vehicle. Then brake gently for the first hundred miles.',
      ],
    },
    Hydraulics: {
      'Checking the Brake Fluid': [
        'The level belongs between MIN and MAX. It falls slowly as the pads wear.',
        'A level that falls quickly means a leak: don’t drive.',
        'Use fluid from a fresh, sealed bottle, of the grade that is written on the cap.',
      ],
    },
  },
  'Battery and Lights': {
    Battery: {
      'Testing the Battery': [
        'Measure at the posts after the vehicle has stood overnight. 12.6 volts is full, 12.2 volts is half.',
        'With the engine running, the reading should rise to about 14 volts.',
        'Any store tests battery and alternator for you.',
      ],
      'Replacing the Battery': [
        'This vehicle takes a battery of {battery}.',
        'Disconnect the negative cable first, then the positive one. Undo the clamp that holds the battery down.',
        'Lift the battery out upright. Clean the tray and the cable ends.',
        'Set the new one in, clamp it, and connect the positive cable first, then the negative one.',
      ],
    },
    Headlights: {
      'Replacing a Low Beam Bulb': [
        'This vehicle takes {bulb} bulbs.',
        'Switch the lights off and let the bulb cool. Reach it from behind, under the hood.',
        'Unplug the connector, turn the bulb to the left and pull it out.',
        'Hold the new bulb by its base. A fingerprint on the glass shortens its life.',
      ],
    },
  },
  'Engine and Cooling': {
    Cooling: {
      'Checking the Coolant': [
        'Never open the cap while the engine is warm.',
        'The level in the cold reservoir belongs between its two marks. The whole system holds {coolantAmount}.',
        'Top up with the same kind of coolant, mixed half and half with distilled water.',
      ],
    },
    Ignition: {
      'Replacing the Spark Plugs': [
        'Let the engine cool down. Take off one coil or cable at a time.',
        'Blow the dirt away from the plug before you unscrew it.',
        'Start the new plug by hand, and tighten it to {plugTorque}.',
        'Push the coil or cable on until it clicks.',
      ],
    },
  },
  'Tires and Wheels': {
    Tires: {
      'Setting the Tire Pressure': [
        'Measure in the morning, before you drive. Set {tirePressure} in front and rear, unless the door sticker says otherwise.',
        'Don’t forget the spare tire.',
      ],
      'Rotating the Tires': [
        'Rotate them at every second oil change.',
        'Front to rear on the same side is always right. Tires with an arrow must keep their direction.',
        'Tighten the wheel nuts crosswise to {wheelTorque}, and once more after fifty miles.',
      ],
    },
  },
};

/** The guide for one vehicle. Topics that don't apply to it, such as spark plugs, are left out. */
export const readGuide = (vehicle: Vehicle) => {
  // The facts are read once here and reused for all steps. They decide both the numbers in the
  // text and which titles survive, so no other check of the vehicle is needed below. A title is
  // tied to a kind of vehicle only by the placeholders in its steps.
  const facts = readFacts(vehicle);
  // Without facts the answer is an empty list, not a guide reduced to the titles that have no
  // placeholders, such as the one on brake fluid. Callers can treat it like any other list.
  if (!facts) return [];
  // The filters must run from the inside out, because a section can only be judged once its titles
  // are filtered, and a chapter once its sections are. If {plugTorque} can't be filled, 'Replacing
  // the Spark Plugs' goes, and 'Ignition' goes with it as its only title is lost, while 'Engine
  // and Cooling' stays as long as 'Cooling' does. The flatMap alone would leave a title with a
  // step missing, which is dangerous in instructions that build on each other, so isWhole tests
  // the same steps again and rejects the title. An empty string counts as filled here, as only
  // undefined is tested.
  return Object.entries(guide)
    .map(([name, sections]) => ({
      name,
      sections: Object.entries(sections)
        .map(([sectionName, titles]) => ({
          name: sectionName,
          titles: Object.entries(titles)
            .map(([titleName, steps]) => ({
              name: titleName,
              steps: steps.flatMap((step) => fillTemplate(step, facts) ?? []),
              isWhole: steps.every((step) => fillTemplate(step, facts) !== undefined),
            }))
            .filter(({ isWhole }) => isWhole),
        }))
        .filter(({ titles }) => titles.length > 0),
    }))
    .filter(({ sections }) => sections.length > 0);
};
