/*
 * Exports named samples that show the store components in their different states, built from two
 * fixed records and needing no back end. The second record spreads the first and overrides a few
 * fields, so a change to the first shows up in nearly every sample. Handlers that a component
 * requires are filled with a function that does nothing.
 */
import { View } from 'react-native';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { formatHours } from '../state/openingHours';
import type { StoreRecord } from '../state/storeRecords';
import { LocalPricing } from './LocalPricing';
import { StoreHours } from './store-details/StoreHours';
import { StoreInfo } from './store-details/StoreInfo';
import { StoreServices } from './store-details/StoreServices';
import { StoreCell } from './StoreCell';
import { StoresSearchEmptyView } from './StoresSearchEmptyView';

const press = () => {};
/**
 * Monday, Thursday and Saturday share this one object, so an edit here changes all three.
 */
const day = { open: '7:30 am', close: '9:00 pm' };
/**
 * The week mixes ordinary days, a day without hours, holidays with and without hours, and a day
 * flagged as open for 24 hours. StoreInfo cuts the long zip code to "68114" and shows the phone
 * number as "(402) 555-0142".
 */
const store: StoreRecord = {
  status: true,
  address: '7310 Dodge St',
  city: 'OMAHA',
  state: 'NE',
  zipCode: '68114-2210',
  phone: '4025550142',
  storeNum: '2107',
  twentyFourHrStore: false,
  openCode: true,
  latitude: 41.26,
  longitude: -96.02,
  storeTemporaryClosed: false,
  miles: '3',
  messageToDisplay: 'Open until 9:00 pm',
  openedNow: true,
  hoursSun: { open: '', close: '' },
  hoursMon: day,
  hoursTue: { open: '10:00 am', close: '4:00 pm', isHoliday: true },
  hoursWed: { open: '', close: '', isHoliday: true },
  hoursThu: day,
  hoursFri: { open: '12:00 am', close: '12:00 am', open24Hours: true },
  hoursSat: day,
};
/**
 * The long address and city put the layouts under pressure, and openedNow set to false gives the
 * red status in StoreInfo.
 */
const far: StoreRecord = {
  ...store,
  address: '13505 South Mur-Len Road at the Corner of Old Highway 56',
  city: 'Rancho Santa Margarita',
  messageToDisplay: 'Closed - opens at 7:30 am tomorrow',
  openedNow: false,
};

/**
 * Each key names a group of samples. The phone "0" is shorter than ten characters, so
 * getPhoneNumber returns null and StoreInfo leaves out its call button. The last StoreHours gets
 * no hours, because a temporary closure replaces the rows.
 */
export default {
  'in a list': (
    <View>
      <StoreCell store={store} shouldShowRadioButton isRadioButtonActive />
      <StoreCell store={far} shouldShowRadioButton />
      <StoreCell store={{ ...store, status: false }} shouldShowRadioButton />
      <StoreCell store={far} shouldShowDetailsMenu={false} shouldShowAddress={false} extended />
    </View>
  ),
  'the customer’s own': (
    <View>
      <StoreInfo store={store} goToStoreSearch={press} />
      <StoreInfo store={{ ...far, phone: '0' }} goToStoreSearch={press} />
      <StoreInfo goToStoreSearch={press} />
    </View>
  ),
  hours: (
    <View>
      <StoreHours hours={formatHours(store)} storeTemporaryClosed={false} isOpen24h={false} />
      <StoreHours hours={formatHours(store)} storeTemporaryClosed={false} isOpen24h />
      <StoreHours storeTemporaryClosed isOpen24h={false} capitalizedTitle={false} />
    </View>
  ),
  services: <StoreServices />,
  'no stores': (
    <StoresSearchEmptyView icon={KVIconList.locationOff} title="No Results" message="There is none." />
  ),
  'no price without a store': <LocalPricing />,
};
