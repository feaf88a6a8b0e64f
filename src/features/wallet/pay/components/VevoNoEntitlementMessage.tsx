import { useTranslation } from 'react-i18next'
import { ContactUs, ContactUsTypes, EmptyState } from '@/core/components'
import { BlockedIcon } from '@/core/components/icons/drawings'
import { WalletIllustration } from '../../shared/pictures'

export function VevoNoEntitlementMessage() {
  const { t } = useTranslation()
  return (
    <>
      <EmptyState
        picture={<WalletIllustration width={140} sign={<BlockedIcon />} />}
        title={t('vevo.sendMoney.noEntitlement.heading')}
        text={t('vevo.sendMoney.noEntitlement.message')}
      />
      <ContactUs type={ContactUsTypes.SEGMENTED} />
    </>
  )
}
