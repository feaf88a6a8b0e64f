import { useTranslation } from 'react-i18next'
import { Page, RadioField } from '@/core/components'
import { DayCalendar } from '@/core/journey/calendars'
import { useKept } from '@/core/navigation/answers'
import { type ROUTE_TRANSFERS_TRANSFER_NOW_LATER, ROUTE_TRANSFERS_TRANSFER_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useToday } from '@/core/state/useToday'
import { inDays } from '@/core/utils/dates'
import { payeeOf } from '../../flow/amount'
import { getHeaderText } from '../../flow/transferStepHelpers'

export default function TransferNowLaterScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_TRANSFERS_TRANSFER_NOW_LATER>) {
  const { t } = useTranslation()
  const { transferInfo } = route.params
  const [chosen, setStartDate] = useKept<string>(payeeOf(transferInfo), 'startDate')
  const tomorrow = inDays(1, useToday())
  // The chosen day may be today by now.
  const startDate = chosen && chosen < tomorrow ? tomorrow : chosen
  const review = () =>
    navigation.navigate(ROUTE_TRANSFERS_TRANSFER_REVIEW, { transferInfo: { ...transferInfo, startDate } })
  return (
    <Page
      title={getHeaderText(t, transferInfo.type)}
      progress={0.75}
      action={{ label: t('common.continue'), onPress: review }}
    >
      <RadioField
        label={t('transferSteps.when')}
        options={[
          { value: false, label: t('transferSteps.now') },
          { value: true, label: t('transferSteps.later') },
        ]}
        value={Boolean(startDate)}
        onChange={(isLater) => setStartDate(isLater ? tomorrow : undefined)}
      />
      {!!startDate && <DayCalendar value={startDate} onChange={setStartDate} min={tomorrow} />}
    </Page>
  )
}
