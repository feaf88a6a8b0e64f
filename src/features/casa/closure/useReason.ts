import { useDispatch } from 'react-redux'
import { ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type Reason, setClosureReason } from './state'

export function useReason() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const store = (item: Reason) => dispatch(setClosureReason({ item }))
  return {
    stored: useAppSelector((state) => state.casa.closeReasonReducer.closeReason.item),
    store,
    settle: (item: Reason) => {
      store(item)
      navigation.popTo(ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS)
    },
  }
}
