import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoMessageRow, ListRow, Loaded, Page, Sheet, SkeletonRows, Text, ThemedTag } from '@/core/components'
import { HeadsetIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_MARKETPLACE_CHILDEDU,
  ROUTE_INSURANCE_MOTOR_RENEW_SELECT,
  ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE,
  ROUTE_MARKETPLACE_PRODUCT_FEATURES,
  ROUTE_MULTI_INSURANCE_MARKETPLACE,
} from '@/core/navigation/routeNames'
import type { FreeRoute, ScreenProps } from '@/core/navigation/screenProps'
import { useInsuranceRenewal } from '../../renewal/useInsuranceRenewal'
import { JourneyRow } from '../../shared/components/JourneyRow'
import { InsuranceInfoSheet, Picture } from '../../shared/components/pieces'
import { type InsuranceProduct, InsuranceProducts } from '../../shared/constants'
import { MarketplaceBuyInsuranceSection } from '../components/MarketplaceBuyInsuranceSection'
import { MarketplaceCallBackSheet } from '../components/MarketplaceCallBackSheet'
import { OfferCard } from '../components/OfferCard'
import { marketplacePictures, type Offered } from '../products'
import { useInsuranceProducts } from '../useInsuranceProducts'

const savedQuotes: Partial<Record<InsuranceProduct, FreeRoute>> = {
  MOTOR: ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING,
  HOME: ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
  PET: ROUTE_INSURANCE_PET_RETRIEVE_QUOTE,
}

export default function InsuranceMarketplaceScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.marketPlace')
  const common = useTexts('codes.insuranceOnboarding')
  const { state, entitled, eligibleProducts, isIslamicAccount, setCampaign, campaignInfoSheet } = useInsuranceProducts()
  // An ended policy stays in the list, but can't be renewed.
  const count = useInsuranceRenewal().vehicles.filter(({ daysToPolicyExpiry }) => daysToPolicyExpiry >= 0).length

  const [sheet, setSheet] = useState<'retrieve' | 'callBack'>()
  const close = () => setSheet(undefined)
  const eligible = (type: InsuranceProduct) => eligibleProducts.find(({ productType }) => productType === type)
  const home = eligible(InsuranceProducts.HOME)
  const retrievable = entitled.filter(({ productType }) => savedQuotes[productType])
  const hasMotor = entitled.some(({ productType }) => productType === InsuranceProducts.MOTOR)

  const onClickToNavigate = (product: Offered) =>
    eligibleProducts.includes(product)
      ? setCampaign(product)
      : navigation.navigate(ROUTE_MARKETPLACE_PRODUCT_FEATURES, {
          title: w(product.title),
          productType: product.productType,
        })
  const retrieve = (route: FreeRoute) => {
    close()
    navigation.navigate(route)
  }

  const offerOf = (type: InsuranceProduct, picture: 'termIsl' | 'criticalIsl') => {
    const product = eligible(type)
    return (
      product && (
        <OfferCard
          title={w(product.title)}
          text={w(`${picture}Text`)}
          picture={marketplacePictures[picture]}
          onPress={() => setCampaign(product)}
        />
      )
    )
  }
  const lifeOffers = isIslamicAccount ? (
    <>
      {offerOf(InsuranceProducts.TERM, 'termIsl')}
      {offerOf(InsuranceProducts.CRITICAL, 'criticalIsl')}
    </>
  ) : (
    eligibleProducts.filter(({ flag }) => flag === 'isValid').length > 1 && (
      <OfferCard
        title={w('digiTitle')}
        text={w('digiText')}
        picture={marketplacePictures.termCritical}
        onPress={() => navigation.navigate(ROUTE_MULTI_INSURANCE_MARKETPLACE, { digiTerm: true })}
      />
    )
  )

  const shop = () => (
    <>
      {home && <MarketplaceHomeOfferCard onClickToNavigate={() => setCampaign(home)} />}
      <MarketplaceBuyInsuranceSection
        entitled={entitled}
        isIslamicAccount={isIslamicAccount}
        onClickToNavigate={onClickToNavigate}
      />
      {lifeOffers}
      {eligibleProducts.length > 0 && (
        <OfferCard
          title={w('multiInsurance')}
          text={w('multiInsuranceText')}
          picture={marketplacePictures.multiInsurance}
          onPress={() => navigation.navigate(ROUTE_MULTI_INSURANCE_MARKETPLACE, {})}
        />
      )}
      <OfferCard
        title={w('childEduc.title')}
        text={w('childEduc.comingSoon')}
        picture={marketplacePictures.educationCal}
        onPress={() => navigation.navigate(ROUTE_INSURANCE_MARKETPLACE_CHILDEDU)}
      />
    </>
  )

  return (
    <Page title={w('title')}>
      <Picture path={marketplacePictures.marketPlaceBanner} height={160} fills />
      {/* As high as the products, so that the rows below them don't move. */}
      <Loaded state={state} skeleton={<SkeletonRows count={12} rowHeight={71} />}>
        {shop}
      </Loaded>
      <View>
        {retrievable.length > 0 && <JourneyRow id="retrieveQuote" onPress={() => setSheet('retrieve')} />}
        {hasMotor && (
          <JourneyRow
            id="renew"
            value={
              count > 0 && <ThemedTag themeVariant="semantic.warning">{w('renewalCount', { due: count })}</ThemedTag>
            }
            onPress={() => navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW_SELECT)}
          />
        )}
        {hasMotor && (
          <JourneyRow
            id="claimView"
            onPress={() => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST)}
          />
        )}
        <ListRow
          icon={<HeadsetIcon />}
          title={w('needHelp')}
          text={w('needHelpText')}
          onPress={() => setSheet('callBack')}
        />
      </View>
      <MarketplaceDisclaimer />
      <Sheet visible={sheet === 'retrieve'} onDismiss={close} title={common('journeys.retrieveQuote')}>
        <View>
          {retrievable.map(({ productType, icon, title }) => {
            const route = savedQuotes[productType]
            return route && <ListRow key={productType} icon={icon} title={w(title)} onPress={() => retrieve(route)} />
          })}
        </View>
      </Sheet>
      {sheet === 'callBack' && <MarketplaceCallBackSheet onDismiss={close} />}
      {campaignInfoSheet}
    </Page>
  )
}

function MarketplaceHomeOfferCard({ onClickToNavigate }: { onClickToNavigate: () => void }) {
  const w = useTexts('codes.insuranceOnboarding.marketPlace')
  return (
    <OfferCard
      title={w('homeInsurance')}
      text={w('inauguralOffer')}
      picture={marketplacePictures.homeInsurance}
      onPress={onClickToNavigate}
    />
  )
}

function MarketplaceDisclaimer() {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <>
      <InfoMessageRow infoMessage={w('marketPlace.disclaimerDesc')} />
      <InsuranceInfoSheet label={t('common.learnMore')} title={w('disclaimerTitle')} text={w('disclaimerContent')}>
        <Text>{w('insuranceProvider')}</Text>
        <Text>{w('more_insurance')}</Text>
        <Text>{`${w('more_insuarnce_1')} ${w('more_insurance_mail')} ${w('more_insurance_2')}`}</Text>
      </InsuranceInfoSheet>
    </>
  )
}
