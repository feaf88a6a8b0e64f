import { useTranslation } from 'react-i18next'
import { ListPage, ListRow, Section } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { formatNumber } from '@/core/utils/amounts'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { movementKinds, movementsByDay } from '../movements'

export default function OrvanaStatementTransactionView({
  route,
}: ScreenProps<typeof ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW>) {
  const { t } = useTranslation()
  const text = useTexts('productRewards.orvanaStatement')
  const { kind } = route.params
  const statement = useAppSelector((state) => state.rewards.orvanaSummary.fetchOrvanaStatement.response)
  return (
    <ListPage
      title={text(movementKinds[kind].label)}
      state={{ response: movementsByDay(kind, statement ?? {}) }}
      empty={text(movementKinds[kind].empty)}
      row={({ sectionLabel, data }) => (
        <Section title={sectionLabel && getFormattedDate(sectionLabel, DateFormat.DD_MMMM_YYYY)} gap="none">
          {data.map(({ title, points, amountSpend }, at) => (
            <ListRow
              key={at}
              title={title}
              text={
                amountSpend === undefined
                  ? undefined
                  : `${text('amountSpendLabel')} ${t('currency.AED')}\u00a0${amountSpend}`
              }
              value={`${formatNumber(points)} ${text('lowerCasePointsLabel', { count: Number(points) })}`}
            />
          ))}
        </Section>
      )}
    />
  )
}
