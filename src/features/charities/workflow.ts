import { Endpoints } from '@/core/network/endpoints'
import { watchRequest } from '@/core/state/requestWorkflow'
import { type CharityOrganization, charityList } from './state'

export function* watchCharities() {
  yield watchRequest(charityList, () => ({ method: 'GET', url: Endpoints.CHARITIES_ENDPOINT }), {
    response: ({ data }: { data?: CharityOrganization[] }) => data ?? [],
    handleInlineError: true,
  })
}
