import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { NetWealthForm } from '@/features/applicant/wealth/forms'
import { getItemName, type NetWealth } from '@/features/applicant/wealth/wealth'
import { onReviewPages } from '../onPages'
import { useSow } from '../useSow'

export default function SowNetWealthFormScreen() {
  const { t } = useTranslation()
  const { sow, save } = useSow()
  const { netWealth = [] } = sow
  const add = (entry: NetWealth) =>
    save({ netWealth: [...netWealth, { ...entry, name: getItemName(netWealth, t('codes.kyc.sow.netWealth.source')) }] })
  return (
    <Page title={t('codes.kyc.sow.netWealth.addSourceOfWealth')}>
      <NetWealthForm pickers={onReviewPages} onSave={add} />
    </Page>
  )
}
