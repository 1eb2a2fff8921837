import { type ComponentProps, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, View } from 'react-native';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { toZip5 } from '@/core/formatters';
import type { AddressLookupList } from '../address-lookup/AddressLookupList';
import { useAddressLookup } from '../address-lookup/useAddressLookup';
import type { AddressFieldsProps } from './AddressFields';

/** Suggests addresses while the street is typed. Connects the street field with the list of suggestions. */
export function useStreetLookup({
  form: { values, change },
  states,
  scrollView,
}: Pick<AddressFieldsProps, 'form' | 'states' | 'scrollView'>) {
  const { addressFieldLayout, hideAddressLookup, ...lookup } = useAddressLookup();
  const [listLayout, setListLayout] = useState<LayoutRectangle>();
  /** Only typed text gets suggestions, not a selected address or the initial one. */
  const [typedStreet, setTypedStreet] = useState('');
  const [fill, isFilling] = useOneAtATime();
  const top = useRef(0);
  const formRef = useRef<View>(null);
  const fieldRef = useRef<View>(null);

  /** An error message above the street field moves it. Browsers send no layout event for that. */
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
      // An unknown state is left empty, unless the list of states is missing: then the customer couldn't select another
      // one.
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
    /** The selected address is loading. */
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
    /** Makes the form high enough for the list, because lines outside of the form can't be pressed. */
    minHeight: listLayout && listLayout.y + listLayout.height,
  };
}
