import { createContext } from 'react';
import * as KVMessageTile from './elements/KVMessageTile';
import * as LinkText from './elements/LinkText';
import * as SharedButton from './elements/SharedButton';
import * as SharedImage from './elements/SharedImage';
import * as SharedSimpleList from './elements/SharedSimpleList';
import * as SharedTextField from './elements/SharedTextField';
import * as SharedTextInput from './elements/SharedTextInput';
import * as SharedView from './elements/SharedView';
import * as ContentLoader from './loading/ContentLoader';
import * as LoadingOverlay from './loading/LoadingOverlay';
import * as FloatingLabelTextField from './text-field/FloatingLabelTextField';

/** The modules of the base elements by name. Each default export is the component. */
export const elements = {
  base: {
    SharedView,
    SharedButton,
    SharedImage,
    SharedSimpleList,
    SharedTextField,
    SharedTextInput,
    LinkText,
    KVMessageTile,
    FloatingLabelTextField,
    LoadingOverlay,
    ContentLoader,
  },
} as const;

export const BaseContext = createContext(elements.base);
