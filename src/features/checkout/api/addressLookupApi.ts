import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { toFailureText } from '@/analytics/reporting/failureTexts';
import { withQuery } from '@/core/endpoints/address';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { postExternalUrl } from '@/core/http/requests';
import { isCancelled } from '@/core/http/serviceErrors';
import { withTimeout, CHECK_TIMEOUT_MS } from '@/core/withTimeout';
import { getState } from '@/core/store/storeAccess';
import { buildEnvironment } from '@/platform/environment';

/** A line of the list under the street field. */
export interface AddressLookupItem {
  Id: string;
  /** A "Container" opens into the addresses that it holds. */
  Type: string;
  Text: string;
  /** Where the text holds what was typed, such as "0-3,6-7". */
  Highlight?: string;
  Description?: string;
}

interface FoundAddress {
  BuildingName: string;
  BuildingNumber: string;
  Line1: string;
  Line2: string;
  Street: string;
  SubBuilding: string;
  City: string;
  ProvinceCode: string;
  PostalCode: string;
}

export interface LookupAddress {
  address1: string;
  address2: string;
  city: string;
  state: string;
  postalCode: string;
}

async function ask<Item>(operation: string, query: Record<string, string>, signal?: AbortSignal) {
  const { addressLookupUrl, addressLookupKey } = buildEnvironment;
  const url = `${addressLookupUrl}/Capture/Interactive/${operation}/json3.ws`;
  const reply = await postExternalUrl<{ Items?: Item[] }>(
    withQuery(url, { ...query, Key: addressLookupKey }),
    undefined,
    false,
    // The key is only good for the retailer's own web site.
    { signal, headers: { Referer: ServiceModuleBridge.kvUrl } },
  );
  return reply.Items ?? [];
}

/** Addresses that go on like the text, or those in a container. Never fails: true says that it was cancelled. */
export async function fetchAddressPossibilities(
  query: { Text: string } | { Container: string },
  signal?: AbortSignal,
): Promise<AddressLookupItem[] | true> {
  if (!getState().globalConfig.loqateEnabled) return [];
  try {
    return await ask<AddressLookupItem>('Find/v1.1', query, signal);
  } catch (error) {
    if (isCancelled(error)) return true;
    notifyAboutError(`Loqate fetchAddressPossibilities: ${toFailureText(error)}`);
    return [];
  }
}

function mapAddress(found: FoundAddress): LookupAddress {
  const isNamed = !!found.BuildingName;
  return {
    address1: isNamed || !found.BuildingNumber ? found.Line1 : `${found.BuildingNumber} ${found.Street}`,
    address2: isNamed ? found.Line2 : found.SubBuilding,
    city: found.City,
    state: found.ProvinceCode,
    postalCode: found.PostalCode.slice(0, 5),
  };
}

/** The whole address behind a line; nothing when it can't be had soon: the form is covered until then. */
export async function fetchAddressData(Id: string): Promise<LookupAddress | undefined> {
  try {
    const answer = ask<FoundAddress>('Retrieve/v1.20', { Id });
    const [found] = await withTimeout(answer, { timeoutMs: CHECK_TIMEOUT_MS });
    return found && mapAddress(found);
  } catch (error) {
    notifyAboutError(`Loqate fetchAddressData: ${toFailureText(error)}`);
    return undefined;
  }
}
