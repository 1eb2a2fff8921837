import { type ComponentProps, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, View } from 'react-native';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { toZip5 } from '@/core/formatters';
import type { AddressLookupList } from '../address-lookup/AddressLookupList';
import { useAddressLookup } from '../address-lookup/useAddressLookup';
import type { AddressFieldsProps } from './AddressFields';

/** Completes an address while its street is typed: what the street's field tells the list, and where both lie. */
export function useStreetLookup({
  form: { values, change },
  states,
  scrollView,
}: Pick<AddressFieldsProps, 'form' | 'states' | 'scrollView'>) {
  const { addressFieldLayout, hideAddressLookup, ...lookup } = useAddressLookup();
  const [listLayout, setListLayout] = useState<LayoutRectangle>();
  /** Only what somebody types is completed: neither a chosen address nor the one that the form begins with. */
  const [typedStreet, setTypedStreet] = useState('');
  const [fill, isFilling] = useOneAtATime();
  const top = useRef(0);
  const formRef = useRef<View>(null);
  const fieldRef = useRef<View>(null);

  /** A message above the street moves it, which browsers don't tell. */
  const findStreet = () => {
    if (!formRef.current) return;
    fieldRef.current?.measureLayout(formRef.current, (x, y, width, height) =>
      lookup.onLayoutAddress(true, { nativeEvent: { layout: { x, y, width, height } } }),
    );
  };
  const scrollToStreet = () =>
    scrollView?.current?.scrollTo({ y: top.current + addressFieldLayout.y - 12, animated: true });

  const onFocus = () => lookup.onFocusAddress(true);
  const onBlur = () => lookup.onBlurAddress(true);
  const list: ComponentProps<typeof AddressLookupList> = {
    addressQuery: values.address1 === typedStreet ? typedStreet : '',
    otherLines: [values.address2, values.city, values.state, values.postalCode].join('\n'),
    hide: hideAddressLookup,
    layout: addressFieldLayout,
    fill,
    onAddressSelect: ({ state, postalCode, ...address }) => {
      // Better no state than a wrong one. Without the list, nobody could choose it anew.
      const isKnownState = states.length === 0 || states.some(({ value }) => value === state);
      change({ ...address, state: isKnownState ? state : '', postalCode: toZip5(postalCode) });
      setTypedStreet('');
      scrollToStreet();
    },
    onShowResults: scrollToStreet,
    onLayout: ({ layout }) => setListLayout(layout.height > 0 ? layout : undefined),
    onFocus,
    onBlur,
  };

  return {
    /** A chosen address is on its way: the fields still hold another one. */
    isFilling,
    onType: setTypedStreet,
    onFocus,
    onBlur,
    field: { ref: fieldRef, onLayout: findStreet },
    list,
    form: {
      ref: formRef,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        top.current = nativeEvent.layout.y;
        findStreet();
      },
    },
    /** Of the form: the list must end inside it, else nobody can press its last lines. */
    minHeight: listLayout && listLayout.y + listLayout.height,
  };
}
