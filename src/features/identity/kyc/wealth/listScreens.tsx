import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Loaded, Section, Text } from '@/core/components'
import {
  ROUTE_SOW_ASSEST_DETAILS,
  ROUTE_SOW_DECLARE_NET_INFO,
  ROUTE_SOW_NET_WEALTH_FORM,
  ROUTE_SOW_NET_WEALTH_UPLOAD_DOCUMENT,
  ROUTE_SOW_RS_INFO_FORM,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { aed, sumAmounts } from '@/core/utils/amounts'
import { getCountryName } from '@/core/utils/countries'
import { AddButton, AddedItem } from '@/features/applicant/AddedItem'
import { kindText, NetWealthItem, wealthInfoItems, WealthItemsList } from '@/features/applicant/wealth/WealthItemsList'
import { getPropertyDataTitle, type WealthInfoType } from '@/features/applicant/wealth/wealth'
import { KycQuestionLayout } from '../KycQuestionLayout'
import { tellNotSent } from '../tellNotSent'
import { UploadedDocumentsCarousel } from './UploadedDocumentsCarousel'
import { totalWealth } from './sowRules'
import { deleteAdditionalDoc, setUploadedDocsList, fetchSowThreshold, fetchSowDetails } from './state'
import { useSow } from './useSow'
import '../texts'

export function SourceOfWealthScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const { profileId, sow, change, afterOverview } = useSow()
  const thresholds = useRead(fetchSowThreshold)
  // What was declared the last time is only a start: without it the step still works.
  useRead(fetchSowDetails, { id: profileId }, { onSuccess: (stored) => change({ ...stored, ...sow }) })
  const open = (kind: WealthInfoType) => {
    addEventParam(ExtraEventParams.SOURCE_OF_WEALTH, wealthInfoItems.find(({ key }) => key === kind)?.keyLabel ?? '')
    navigation.navigate(ROUTE_SOW_DECLARE_NET_INFO, { kind })
  }
  return (
    <KycQuestionLayout
      step="wealth"
      title={t('codes.kyc.sow.title')}
      heading={t('codes.kyc.sow.sourceOfWealth.heading')}
      intro={t('codes.kyc.sow.sourceOfWealth.intro')}
      action={{
        label: t('codes.kyc.buttonText.continue'),
        onPress: afterOverview,
        disabled: !thresholds.response || totalWealth(sow) <= 0,
      }}
    >
      <Loaded state={thresholds}>
        {() => <WealthItemsList totalOf={(kind) => sow[kind]?.assetValue ?? 0} onSelect={open} />}
      </Loaded>
    </KycQuestionLayout>
  )
}

export function SowBreakupScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { sow, asked, change, afterBreakup } = useSow()
  const { properties = [], REAL_ESTATE, OTHERS = { assetValue: 0 } } = sow
  const listed = sumAmounts(properties.map(({ value }) => value))
  const declared = REAL_ESTATE?.assetValue ?? 0
  const isComplete = (!asked.properties || listed >= declared) && (!asked.otherAsset || Boolean(OTHERS.assetType))
  const describeAsset = () => navigation.navigate(ROUTE_SOW_ASSEST_DETAILS)
  return (
    <KycQuestionLayout
      step="wealth"
      title={t('codes.kyc.sow.title')}
      heading={t('codes.kyc.sow.realEstatePropertyBreakup.heading')}
      action={{ label: t('codes.kyc.buttonText.continue'), onPress: afterBreakup, disabled: !isComplete }}
    >
      {asked.properties && (
        <Section title={t(kindText('REAL_ESTATE', 'heading'))} gap="sm">
          <Text grey>{t('codes.kyc.sow.accountedFor', { listed: aed(listed), declared: aed(declared) })}</Text>
          {properties.map((property, at) => (
            <AddedItem
              key={at}
              title={t('codes.kyc.sow.realEstatePropertyBreakup.propertyIndex', { number: at + 1 })}
              text={`${getPropertyDataTitle(t, property.type)} | ${getCountryName(property.locationCode)} | ${aed(property.value)}`}
              onDelete={() => change({ properties: properties.filter((other) => other !== property) })}
            />
          ))}
          <AddButton
            label={t(kindText('REAL_ESTATE', 'addMore'))}
            onPress={() => navigation.navigate(ROUTE_SOW_RS_INFO_FORM)}
          />
        </Section>
      )}
      {asked.otherAsset && (
        <Section title={t('codes.kyc.sow.assetDetailsInfo.title')} gap="sm">
          {OTHERS.assetType ? (
            <AddedItem
              title={t('codes.kyc.sow.realEstatePropertyBreakup.asset')}
              text={`${OTHERS.assetType} | ${aed(OTHERS.assetValue)}`}
              onPress={describeAsset}
              onDelete={() => change({ OTHERS: { assetValue: OTHERS.assetValue } })}
            />
          ) : (
            <AddButton label={t('codes.kyc.sow.assetDetailsInfo.add')} onPress={describeAsset} />
          )}
        </Section>
      )}
    </KycQuestionLayout>
  )
}

export function SowNetWealthListScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { sow, uploadedDocuments, change, finish } = useSow()
  const { netWealth = [] } = sow
  const listed = sumAmounts(netWealth.map(({ value }) => value))
  const deleting = useOrder(deleteAdditionalDoc, {
    onSuccess: (_, deleted) =>
      dispatch(
        setUploadedDocsList(uploadedDocuments.filter(({ documentName }) => documentName !== deleted.documentName)),
      ),
    onLost: tellNotSent,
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
        loading: deleting.waiting,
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
          onRemoveDoc={({ documentName }) => deleting.send({ documentName })}
        />
        <AddButton
          label={t('codes.kyc.sow.netWealth.uploadDocument')}
          onPress={() => navigation.navigate(ROUTE_SOW_NET_WEALTH_UPLOAD_DOCUMENT)}
        />
      </Section>
    </KycQuestionLayout>
  )
}
