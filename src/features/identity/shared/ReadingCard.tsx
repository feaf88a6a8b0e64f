import { useTranslation } from 'react-i18next'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'

type Props = {
  name?: string
  gender?: string
  picture?: string
  /** The values by the names of their labels; a missing one has no row. */
  details: Record<string, string | undefined>
  onEdit?: () => void
}

const genders = new Map<string | undefined, string>([
  ['F', 'female'],
  ['M', 'male'],
])

/** What was read from an identity document. */
export function ReadingCard({ gender, details, ...card }: Props) {
  const { t } = useTranslation()
  const initial = gender?.[0]?.toUpperCase()
  return (
    <OcrDataReviewCard
      {...card}
      flat
      gender={genders.has(initial) ? t(`codes.oza.efrOnboarding.documents.preview.${genders.get(initial)}`) : gender}
      otherData={Object.entries(details).flatMap(([name, value]) =>
        value ? { label: t(`codes.oza.efrOnboarding.documents.preview.title.${name}`), value } : [],
      )}
    />
  )
}
