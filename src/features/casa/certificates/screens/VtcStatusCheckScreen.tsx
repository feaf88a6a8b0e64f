import { WaitingPage } from '@/core/components/layouts/WaitingPage'
import {
  ROUTE_CASA_ERROR_SCREEN,
  ROUTE_CASA_TAVRINOR_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { errorDataOf } from '../../shared/errorCodes'
import { getVM } from '../state'

export default function VtcStatusCheckScreen({ navigation }: ScreenProps) {
  const status = useRead(getVM, undefined, {
    onSuccess: ({ typeListFilter }) =>
      navigation.replace(
        typeListFilter.length ? ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES : ROUTE_CASA_TAVRINOR_CERTIFICATE,
      ),
    onError: ({ errorCode }) =>
      navigation.replace(ROUTE_CASA_ERROR_SCREEN, { errorData: errorDataOf(errorCode ?? '') }),
  })
  return <WaitingPage state={status} />
}
