import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'

/** `prop` is the bank's name for the version, such as "bioTnCVersion". */
export type AcceptedTerms = { prop: string; tncVersion: string }

export const tnc = defineOrder<AcceptedTerms, unknown>(
  'SAVE_TNC',
  ({ prop, tncVersion }) => post(Endpoints.REQUEST_TNC, { [prop]: tncVersion }),
  {
    response: (body: { data?: unknown } | undefined, { prop }) => {
      // Without this consent the phone must not be registered, so the bank has to confirm that it is stored.
      if (prop === 'bioTnCVersion' && !body?.data) throw new Error('The bank has not noted the consent.')
      return body?.data
    },
  },
)
