import { useDispatch } from 'react-redux'
import { useOnMount } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { limitsOf, ratesOf } from './rates'
import { ozaBoostConfig } from './state'

/** The limits and rates of savings groups. A screen about one group passes the name of its rate table. */
export function useBoostConfig(slabKey?: string) {
  const dispatch = useDispatch()
  const { isActionRestricted } = useEntitlement()
  const { response, loading } = useAppSelector((state) => state.boost.dashboard.config)
  useOnMount(() => {
    if (!response && !loading && !isActionRestricted(ActionKeys.OZA_BOOST_VIEW)) dispatch(ozaBoostConfig.request())
  })
  useRefetchStored(ozaBoostConfig)
  const configResponse = response ?? undefined
  return { configResponse, ...limitsOf(configResponse), ...ratesOf(configResponse, slabKey) }
}
