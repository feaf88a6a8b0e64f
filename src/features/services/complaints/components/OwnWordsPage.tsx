import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page, rules, TextField, useForm } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ReviewRows } from '@/core/journey/summary'
import type { About } from '@/core/navigation/answers'

const SHORTEST = 20
const LONGEST = 500

type Props = Pick<PageProps, 'title' | 'heading' | 'progress' | 'onExit' | 'exitTitle' | 'exitText'> & {
  /** The card, account or complaint that the text is about. */
  about: About
  rows: ReviewRows
  label: string
  onSend: (text: string) => void
  waiting: boolean
}

/** Asks the customer to describe something, below the details of the subject. */
export function OwnWordsPage({ about, rows, label, onSend, waiting, ...page }: Props) {
  const { t } = useTranslation()
  const form = useForm({ text: '' }, { text: [rules.required(), rules.minLength(SHORTEST)] }, { keeps: about })
  return (
    <Page
      {...page}
      action={{ label: t('lable.submit'), onPress: form.submit(({ text }) => onSend(text.trim())), loading: waiting }}
    >
      <ReviewList rows={rows} />
      <TextField
        label={label}
        multiline
        numberOfLines={5}
        maxLength={LONGEST}
        charCount={LONGEST}
        {...form.text('text')}
      />
      <InfoMessageRow infoMessage={t('global.contactForm.complaint.noSecrets')} />
    </Page>
  )
}
