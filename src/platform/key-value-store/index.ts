import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStorePlatform } from './types';

export const createKeyValueStore: KeyValueStorePlatform['createKeyValueStore'] = (id) => createMMKV({ id });
