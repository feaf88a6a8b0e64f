import { ROUTE_LOANS_GENERIC_REJECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanExit } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { LoanResult } from '../components/LoanResult'

export default function GenericRejection({ route }: ScreenProps<typeof ROUTE_LOANS_GENERIC_REJECTION>) {
  const lt = useLoanTranslation()
  const exit = useLoanExit()
  const { btnText = lt('actions.close'), variant = 'error', ...texts } = route.params
  return <LoanResult {...texts} variant={variant} action={{ label: btnText, onPress: exit }} />
}
