import { Page, RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useReason } from '../useReason'

export default function SecondaryClosureReason({
  route,
}: ScreenProps<typeof ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON>) {
  const text = useTexts('codes.casa.accountClosure.screen3')
  const { stored, settle } = useReason()
  const { accountClosureTitle, item } = route.params
  const reasons = item?.seondaryReasonList ?? []
  // Compares titles, because several reasons share a code.
  const chosen = reasons.findIndex(({ title }) => title === stored?.title)
  return (
    <Page title={accountClosureTitle} heading={item?.title} intro={text('selectReason')}>
      <RadioField
        options={reasons.map(({ title }, at) => ({ value: at, label: title }))}
        value={chosen}
        onChange={(at) => settle(reasons[at]!)}
      />
    </Page>
  )
}
