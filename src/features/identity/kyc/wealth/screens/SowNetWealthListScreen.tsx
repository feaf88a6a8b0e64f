import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { LogoLoader, Section } from '@/core/components'
import { ROUTE_SOW_NET_WEALTH_FORM, ROUTE_SOW_NET_WEALTH_UPLOAD_DOCUMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { aed, sumAmounts } from '@/core/utils/amounts'
import { AddButton } from '@/features/applicant/AddedItem'
import { NetWealthItem } from '@/features/applicant/wealth/WealthItemsList'
import { KycQuestionLayout } from '../../components/KycQuestionLayout'
import { UploadedDocumentsCarousel } from '../components/UploadedDocumentsCarousel'
import { totalWealth } from '../sowRules'
import { deleteAdditionalDoc, setUploadedDocsList } from '../state'
import { useSow } from '../useSow'

export default function SowNetWealthListScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { profileId, sow, uploadedDocuments, change, finish } = useSow()
  const { netWealth = [] } = sow
  const listed = sumAmounts(netWealth.map(({ value }) => value))
  const deleting = useOrder(deleteAdditionalDoc, {
    onSuccess: (_, deleted) =>
      dispatch(
        setUploadedDocsList(uploadedDocuments.filter(({ documentName }) => documentName !== deleted.documentName)),
      ),
    onLost: showRepeatable,
  })
  return (
    <KycQuestionLayout
      step="wealth"
      title={t('codes.kyc.sow.title')}
      heading={t('codes.kyc.sow.netWealth.heading')}
      intro={t('codes.kyc.sow.accountedFor', { listed: aed(listed), declared: aed(totalWealth(sow)) })}
      action={{
        label: t('codes.kyc.buttonText.continue'),
        onPress: finish,
        disabled: listed < totalWealth(sow),
      }}
    >
      {netWealth.map((entry) => (
        <NetWealthItem
          key={entry.name}
          entry={entry}
          onDelete={() => change({ netWealth: netWealth.filter((other) => other !== entry) })}
        />
      ))}
      <AddButton
        label={t('codes.kyc.sow.netWealth.addSourceOfWealth')}
        onPress={() => navigation.navigate(ROUTE_SOW_NET_WEALTH_FORM)}
      />
      <Section title={t('codes.kyc.sow.netWealth.uploadAdditionalDocs')} gap="sm">
        <UploadedDocumentsCarousel
          uploadedDocuments={uploadedDocuments}
          onRemoveDoc={({ documentName }) => deleting.send({ profileId, documentName })}
        />
        <AddButton
          label={t('codes.kyc.sow.netWealth.uploadDocument')}
          onPress={() => navigation.navigate(ROUTE_SOW_NET_WEALTH_UPLOAD_DOCUMENT)}
        />
      </Section>
      {deleting.waiting && <LogoLoader />}
    </KycQuestionLayout>
  )
}
