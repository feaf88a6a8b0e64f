import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import { type CharityOrganization, charityList } from './state'

export function* watchCharities() {
  yield watchRequest(charityList, () => get(Endpoints.CHARITIES_ENDPOINT), {
    response: ({ data }: { data?: CharityOrganization[] }) => data ?? [],
    handleInlineError: true,
  })
}
