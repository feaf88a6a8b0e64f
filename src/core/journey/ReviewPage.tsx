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
  /** The whole result of `usePrice` or `useDebtCheck`: the page checks it before `action` runs, and shows its notice. */
  price?: OrderCheck
  /** The notice where the price couldn't be checked, and the order is sent anyway. */
  unconfirmed?: string | false
  /** `form.submit` of a form on this page. It validates before the price is checked. */
  submit?: (send: () => unknown) => () => unknown
  /** What keeps the order from being sent as it stands. */
  problem?: string | false
  /** The first day of an order for later: once it has come, the customer has to choose another one. */
  starts?: string
}

/** The last look at an order. */
export function ReviewPage({
  summary,
  action: given,
  price,
  unconfirmed,
  submit = (send) => send,
  problem: told,
  starts,
  children,
  ...page
}: Props) {
  const { t } = useTranslation()
  const today = useToday()
  const [, lookAgain] = useState({})
  const hasCome = (day: string) => Boolean(starts && starts <= day)
  const problem = told || (hasCome(today) && t('journey.day.passed'))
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
        // It may have come just now.
        onPress: (event) => (hasCome(bankToday()) ? lookAgain({}) : submit(() => action.onPress?.(event))()),
      }}
    >
      <SummaryAmount {...summary} />
      <Parties {...summary} />
      <ReviewList rows={shownRows(summary.rows)} />
      {children}
    </Page>
  )
}
