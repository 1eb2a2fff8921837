export { AddressLookupList } from './AddressLookupList';
export { useAddressLookup } from './useAddressLookup';
