import { Endpoints } from '@/core/network/endpoints'
import { watchRequest } from '@/core/state/requestWorkflow'
import { type AuthorizationRequest, authorizationRequests } from './state'

export function* watchDigitalAuthorization() {
  yield watchRequest(authorizationRequests, () => ({ method: 'GET', url: Endpoints.GET_AUTHORIZATION_REQUESTS }), {
    response: ({ data }: { data?: AuthorizationRequest[] }) => data ?? [],
    handleInlineError: true,
  })
}
