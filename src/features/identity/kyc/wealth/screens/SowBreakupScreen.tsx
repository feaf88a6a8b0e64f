import { useTranslation } from 'react-i18next'
import { Section, Text } from '@/core/components'
import { ROUTE_SOW_ASSEST_DETAILS, ROUTE_SOW_RS_INFO_FORM } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed, sumAmounts } from '@/core/utils/amounts'
import { getCountryName } from '@/core/utils/countries'
import { AddButton, AddedItem } from '@/features/applicant/AddedItem'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { getPropertyDataTitle } from '@/features/applicant/wealth/wealth'
import { KycQuestionLayout } from '../../components/KycQuestionLayout'
import { useSow } from '../useSow'

export default function SowBreakupScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { sow, required, change, afterBreakup } = useSow()
  const { properties = [], REAL_ESTATE, OTHERS = { assetValue: 0 } } = sow
  const listed = sumAmounts(properties.map(({ value }) => value))
  const declared = REAL_ESTATE?.assetValue ?? 0
  const isComplete = (!required.properties || listed >= declared) && (!required.otherAsset || Boolean(OTHERS.assetType))
  const describeAsset = () => navigation.navigate(ROUTE_SOW_ASSEST_DETAILS)
  return (
    <KycQuestionLayout
      step="wealth"
      title={t('codes.kyc.sow.title')}
      heading={t('codes.kyc.sow.realEstatePropertyBreakup.heading')}
      action={{ label: t('codes.kyc.buttonText.continue'), onPress: afterBreakup, disabled: !isComplete }}
    >
      {required.properties && (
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
      {required.otherAsset && (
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
