import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'

/** What the bank hands out before a request that carries a sensitive number. */
export type DitKeyMaterial = Partial<
  Record<'dpPublicKey' | 'dpPublicKeyIndex' | 'dpRandomNumber' | 'e2eeSesToken', string>
>

const ditRequest = get(Endpoints.DIT_API_ENDPOINT)

/** Fetches fresh keys; the workflow of each protected request calls it right before. */
export const fetchDIT = () => makeNetworkCall<{ data: DitKeyMaterial }>(ditRequest)

export const dit = defineRead<unknown, DitKeyMaterial>('DIT', () => ditRequest)
