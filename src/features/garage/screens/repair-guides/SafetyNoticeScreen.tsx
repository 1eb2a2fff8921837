import { ScrollView } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';

const introduction =
  'Before servicing any vehicle, please read all of the precautions that follow, because they deal with your personal safety, with preventing damage to components, and with important points to consider when you service a motor vehicle:';

const precautions = [
  'Never open, service or drain a cooling system while it is hot. Steam and hot fluid burst out under pressure and can burn you badly at once.',
  'Take great care whenever you work on or near the fuel system. Work only where there is plenty of fresh air, and let nothing that makes sparks, flames or strong heat come near: no cigarettes, no heaters, no lamps that can break. Fuel vapor is heavier than air, gathers in low places and catches fire from a distance. Keep a dry chemical fire extinguisher within your reach at all times. Collect fuel only in a container that was made for it and that can be sealed tightly, close it as soon as you are done, and wipe up at once whatever has been spilled on the car.',
  'Fuel-injection systems stay under pressure even after the engine has been turned off. Always relieve this pressure before you open or disconnect any fuel line, or fuel will spray out and may injure you or catch fire within seconds.',
  'Brake fluid can harm your eyes for good. Wear eye protection, and keep your hands away from your face while you handle it. If any of it gets into an eye, rinse the eye at once with clean running water for at least 15 minutes, holding the lid open. Take out contact lenses if it is easy to do. Then seek medical help without delay, even if the pain is gone.',
  'The EPA warns that prolonged contact of the skin with used engine oil may cause a number of skin disorders, including cancer. Keep such contact as short as you can. Wear protective gloves whenever you change the oil or handle parts that are covered with it. Wash your hands, and any other skin that the oil has touched, with soap and water or a hand cleaner as soon as you can. Do not use any solvents.',
  'Many vehicles have an air bag system, often called SRS or SIR. Before you work on or near any of its parts, such as the steering column, the dashboard, the seats or the sensors, the system must be disabled in the way that the maker of the vehicle describes. If it is not, an air bag may go off without warning and injure you seriously and the repair will be expensive. Once the work is done, enable the system again and make sure that its warning lamp behaves as it should.',
  'Always wear safety goggles while you work on or near an air bag. Carry an air bag that has not gone off with its cover pointing away from your body, and never by its wires or its connector. Set it down on a clean, level surface with the cover facing up, and put nothing on top of it. Should it go off by accident, it then has room to open, and will not be thrown through the air. Keep it away from heat, from sparks and from anyone who is near by.',
  'Use only clean brake fluid from a sealed container, and only the type that the maker of the vehicle asks for. Fluid that has been open for some time takes up water from the air, and the brakes may then fail when they get hot. If dirt, water or the wrong fluid has got into the system, flush all of it and fill it anew. Never use fluid again that was drained from a system. Keep it off painted surfaces, which it damages within minutes, and rinse off any drops with plenty of water.',
  'Never run the engine without the right amount and type of oil. Within moments it would be damaged far beyond any repair.',
  'Many engines rely on a timing belt that has to be replaced after a certain mileage. In an interference engine, pistons and valves share the same space at different times. If the belt breaks or slips there, they strike each other, and the engine can be ruined for good. Replace the belt no later than the maker recommends, and check its condition whenever its cover is off. If you do not know when it was last replaced, it is wise to do so at once.',
  'Disconnecting the negative battery cable may erase what the on-board computer has learned about the engine. The vehicle may then run differently for a few miles, until the computer has relearned how to control engine and transmission.',
  'When you service drum brakes, take apart only one side at a time. The other side then shows you where all of the parts belong.',
  'Leave all service of the air conditioner to technicians who are MVAC-trained and EPA-certified. The law demands it too.',
];

/** Some phones collapse an empty line, so it contains a non-breaking space. */
const gap = '\n\u00a0';
const safetyNotice = `${introduction}\n\n${precautions.map((precaution) => precaution + gap).join('\n')}`;

export const SafetyNoticeScreen = () => (
  <ScrollView style={{ flex: 1, backgroundColor: colors.white }} contentContainerStyle={{ padding: 16 }}>
    <Body size={1}>{safetyNotice}</Body>
  </ScrollView>
);
