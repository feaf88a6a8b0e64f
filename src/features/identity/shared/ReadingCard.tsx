import { useTranslation } from 'react-i18next'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import './texts'

type Props = {
  name?: string
  gender?: string
  picture?: string
  /** The values by the names of their labels; a missing one has no row. */
  details: Record<string, string | undefined>
  onEdit?: () => void
}

/** What was read from an identity document. */
export function ReadingCard({ gender, details, ...card }: Props) {
  const { t } = useTranslation()
  return (
    <OcrDataReviewCard
      {...card}
      flat
      gender={
        gender &&
        t(
          /^f/i.test(gender)
            ? 'codes.oza.efrOnboarding.documents.preview.female'
            : 'codes.oza.efrOnboarding.documents.preview.male',
        )
      }
      otherData={Object.entries(details).flatMap(([name, value]) =>
        value ? { label: t(`codes.oza.efrOnboarding.documents.preview.title.${name}`), value } : [],
      )}
    />
  )
}
