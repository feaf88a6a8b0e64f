import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'

/** `prop` is the name under which the bank keeps the version, such as "bioTnCVersion". */
export type AcceptedTerms = { prop: string; tncVersion: string }

export const tnc = defineOrder<AcceptedTerms, unknown>(
  'SAVE_TNC',
  ({ prop, tncVersion }) => post(Endpoints.REQUEST_TNC, { [prop]: tncVersion }),
  {
    response: (body: { data?: unknown } | undefined, { prop }) => {
      // This consent is what a phone is set up by.
      if (prop === 'bioTnCVersion' && !body?.data) throw new Error('The bank has not noted the consent.')
      return body?.data
    },
  },
)
