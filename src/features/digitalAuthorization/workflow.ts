import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import { type AuthorizationRequest, authorizationRequests } from './state'

export function* watchDigitalAuthorization() {
  yield watchRequest(authorizationRequests, () => get(Endpoints.GET_AUTHORIZATION_REQUESTS), {
    response: ({ data }: { data?: AuthorizationRequest[] }) => data ?? [],
    handleInlineError: true,
  })
}
