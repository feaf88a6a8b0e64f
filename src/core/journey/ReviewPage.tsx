import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import type { Action } from '@/core/components/buttons/Footer'
import { Page, type PageProps } from '@/core/components/layouts/Page'
import { useToday } from '@/core/state/useToday'
import { bankToday } from '@/core/utils/dates'
import { checkedFooter, type OrderCheck } from './checkedFooter'
import { Parties, ReviewList, SummaryAmount } from './ReviewList'
import { type Summary, shownRows } from './summary'
import './texts'

type Props = Omit<PageProps, 'action'> & {
  summary: Summary
  /** Sends the order. */
  action: Omit<Action, 'label'> & { label?: string }
  /** The whole result of `usePrice` or `useDebtCheck`. The page runs its check before `action`, and shows its notice. */
  price?: OrderCheck
  /** The notice if the price couldn't be checked and the order is sent anyway. */
  unconfirmed?: string | false
  /** `form.submit` of a form on this page. It validates before the price is checked. */
  submit?: (send: () => unknown) => () => unknown
  /** Why the order can't be sent. It is shown above the button and disables it. */
  problem?: string | false
  /** The first day of a scheduled order. From that day on, the customer has to choose another one. */
  starts?: string
}

/** The review of an order before it is sent. */
export function ReviewPage({
  summary,
  action: given,
  price,
  unconfirmed,
  submit = (send) => send,
  problem: givenProblem,
  starts,
  children,
  ...page
}: Props) {
  const { t } = useTranslation()
  const today = useToday()
  const [, rerender] = useState({})
  const hasCome = (day: string) => Boolean(starts && starts <= day)
  const problem = givenProblem || (hasCome(today) && t('journey.day.passed'))
  const { footer, action } = checkedFooter(price, {
    footer: page.footer,
    unconfirmed,
    action: { ...given, label: given.label ?? t('common.confirm') },
  })
  return (
    <Page
      title={t('journey.review.title')}
      {...page}
      footer={problem ? <InfoMessageRow infoMessage={problem} /> : footer}
      action={{
        ...action,
        disabled: action.disabled || Boolean(problem),
        // Midnight may have passed since the last render.
        onPress: (event) => (hasCome(bankToday()) ? rerender({}) : submit(() => action.onPress?.(event))()),
      }}
    >
      <SummaryAmount {...summary} />
      <Parties {...summary} />
      <ReviewList rows={shownRows(summary.rows)} />
      {children}
    </Page>
  )
}
