import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'

/** The keys that the bank issues for a request with a sensitive number. */
export type DitKeyMaterial = Partial<
  Record<'dpPublicKey' | 'dpPublicKeyIndex' | 'dpRandomNumber' | 'e2eeSesToken', string>
>

const ditRequest = get(Endpoints.DIT_API_ENDPOINT)

/** Fetches new keys. Call it right before each protected request. */
export const fetchDIT = () => makeNetworkCall<{ data: DitKeyMaterial }>(ditRequest)

export const dit = defineRead<unknown, DitKeyMaterial>('DIT', () => ditRequest)
