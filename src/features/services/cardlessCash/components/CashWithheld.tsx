import { useTranslation } from 'react-i18next'
import { ContactUs, ContactUsTypes, EmptyState } from '@/core/components'
import type { Action } from '@/core/components/buttons/Footer'

/** For customers without access to cardless cash. */
export function CashWithheld({ action }: { action?: Action }) {
  const { t } = useTranslation()
  return (
    <>
      <EmptyState title={t('cardlessCash.withheld')} text={t('cardlessCash.withheldText')} action={action} />
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
    </>
  )
}
