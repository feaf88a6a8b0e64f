import { useTranslation } from 'react-i18next'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import type { Action } from '@/core/components/buttons/Footer'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Page, type PageProps } from '@/core/components/layouts/Page'
import { Parties, ReviewList, SummaryAmount } from './ReviewList'
import { type Summary, shownRows } from './summary'
import './texts'

type Props = Omit<PageProps, 'action'> & {
  summary: Summary
  action: Omit<Action, 'label'> & { label?: string }
  /** What keeps the order from being sent as it stands. */
  problem?: string | false
}

const stay = () => {}

/** The last look at an order. While it is under way (`action.loading`) no step back can change it. */
export function ReviewPage({ summary, action, problem, children, ...page }: Props) {
  const { t } = useTranslation()
  const isSending = Boolean(action.loading)
  useBackKey(isSending ? stay : undefined, { holds: true })
  const rows = shownRows(summary.rows).map((row) => (isSending && row.onEdit ? { ...row, onEdit: stay } : row))
  return (
    <Page
      title={t('journey.review.title')}
      {...page}
      onBack={isSending && page.onBack !== false ? stay : page.onBack}
      footer={problem ? <InfoMessageRow infoMessage={problem} /> : page.footer}
      action={{ ...action, label: action.label ?? t('common.confirm'), disabled: action.disabled || Boolean(problem) }}
    >
      <SummaryAmount {...summary} />
      <Parties {...summary} />
      <ReviewList rows={rows} />
      {children}
    </Page>
  )
}
