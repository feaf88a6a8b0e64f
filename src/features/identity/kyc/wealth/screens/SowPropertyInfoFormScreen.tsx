import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { PropertyForm } from '@/features/applicant/wealth/forms'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { onReviewPages } from '../onPages'
import { useSow } from '../useSow'

export default function SowPropertyInfoFormScreen() {
  const { t } = useTranslation()
  const { sow, save } = useSow()
  return (
    <Page title={t(kindText('REAL_ESTATE', 'addMore'))}>
      <PropertyForm
        pickers={onReviewPages}
        onSave={(property) => save({ properties: [...(sow.properties ?? []), property] })}
      />
    </Page>
  )
}
