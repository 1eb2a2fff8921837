import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { serializeError } from '@/analytics/reporting/errorText';
import { withQuery } from '@/core/endpoints/urlParts';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { postExternalUrl } from '@/core/http/requests';
import { isCancelled } from '@/core/http/serviceErrors';
import { withTimeout, CHECK_TIMEOUT_MS } from '@/core/withTimeout';
import { getState } from '@/core/store/storeAccess';
import { buildEnvironment } from '@/platform/environment';

/** A suggestion under the street field. */
export interface AddressLookupItem {
  Id: string;
  /** A "Container" stands for several addresses, such as all in one building. */
  Type: string;
  Text: string;
  /** The parts of `Text` that match the typed text, such as "0-3,6-7". */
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

async function callLookup<Item>(operation: string, query: Record<string, string>, signal?: AbortSignal) {
  const { addressLookupUrl, addressLookupKey } = buildEnvironment;
  const url = `${addressLookupUrl}/Capture/Interactive/${operation}/json3.ws`;
  const reply = await postExternalUrl<{ Items?: Item[] }>(
    withQuery(url, { ...query, Key: addressLookupKey }),
    undefined,
    false,
    // The service accepts the key only from the retailer's web site.
    { signal, headers: { Referer: ServiceModuleBridge.kvUrl } },
  );
  return reply.Items ?? [];
}

/**
 * Suggests addresses for the typed text, or lists those in a container. Never rejects: `true` means that the request
 * was cancelled.
 */
export async function fetchAddressPossibilities(
  query: { Text: string } | { Container: string },
  signal?: AbortSignal,
): Promise<AddressLookupItem[] | true> {
  if (!getState().globalConfig.loqateEnabled) return [];
  try {
    return await callLookup<AddressLookupItem>('Find/v1.1', query, signal);
  } catch (error) {
    if (isCancelled(error)) return true;
    notifyAboutError(`Loqate fetchAddressPossibilities: ${serializeError(error)}`);
    return [];
  }
}

function mapAddress(foundAddress: FoundAddress): LookupAddress {
  const hasBuildingName = !!foundAddress.BuildingName;
  return {
    address1:
      hasBuildingName || !foundAddress.BuildingNumber
        ? foundAddress.Line1
        : `${foundAddress.BuildingNumber} ${foundAddress.Street}`,
    address2: hasBuildingName ? foundAddress.Line2 : foundAddress.SubBuilding,
    city: foundAddress.City,
    state: foundAddress.ProvinceCode,
    postalCode: foundAddress.PostalCode.slice(0, 5),
  };
}

/**
 * Loads the full address of a suggestion, or undefined if that fails. The timeout is short because a loader covers the
 * form.
 */
export async function fetchAddressData(Id: string): Promise<LookupAddress | undefined> {
  try {
    const answer = callLookup<FoundAddress>('Retrieve/v1.20', { Id });
    const [foundAddress] = await withTimeout(answer, { timeoutMs: CHECK_TIMEOUT_MS });
    return foundAddress && mapAddress(foundAddress);
  } catch (error) {
    notifyAboutError(`Loqate fetchAddressData: ${serializeError(error)}`);
    return undefined;
  }
}
