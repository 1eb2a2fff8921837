/*
 * Keeps a phone's secret values in expo-secure-store. The service is part of where an item is
 * stored, so reading or deleting it takes the same service as writing it.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStorePlatform } from './types';

export const getSecureItem: SecureStorePlatform['getSecureItem'] = (service, key) =>
  getItemAsync(key, { keychainService: service });

export const setSecureItem: SecureStorePlatform['setSecureItem'] = (service, key, value) =>
  setItemAsync(key, value, { keychainService: service });

export const deleteSecureItem: SecureStorePlatform['deleteSecureItem'] = (service, key) =>
  deleteItemAsync(key, { keychainService: service });
