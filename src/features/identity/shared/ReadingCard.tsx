import { useTranslation } from 'react-i18next'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import type { KeyIn } from '@/core/i18n/textKeys'
import { entriesOf } from '@/core/utils/records'

type Props = {
  name?: string
  gender?: string
  picture?: string
  /** The values by label key. Missing ones have no row. */
  details: Partial<Record<KeyIn<'codes.oza.efrOnboarding.documents.preview.title'>, string>>
  onEdit?: () => void
}

const genders = new Map<string | undefined, 'female' | 'male'>([
  ['F', 'female'],
  ['M', 'male'],
])

/** Shows the data read from an identity document. */
export function ReadingCard({ gender, details, ...card }: Props) {
  const { t } = useTranslation()
  const known = genders.get(gender?.[0]?.toUpperCase())
  return (
    <OcrDataReviewCard
      {...card}
      flat
      gender={known ? t(`codes.oza.efrOnboarding.documents.preview.${known}`) : gender}
      otherData={entriesOf(details).flatMap(([name, value]) =>
        value ? { label: t(`codes.oza.efrOnboarding.documents.preview.title.${name}`), value } : [],
      )}
    />
  )
}
