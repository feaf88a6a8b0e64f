import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListRow, Loaded, Page, Section, Sheet, Text, Touchable } from '@/core/components'
import { GraduationIcon, HeadsetIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { Pills } from '@/core/journey/Pills'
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
import type { RouteName, ScreenProps } from '@/core/navigation/screenProps'
import { JourneyRow } from '../../common/components/JourneyRow'
import { InsuranceInfoSheet, Note, Picture } from '../../common/components/pieces'
import { type InsuranceProduct, InsuranceProducts } from '../../common/constants'
import { useWords } from '../../common/useWords'
import { useInsuranceRenewal } from '../../renewal/useInsuranceRenewal'
import { MarketplaceCallBackSheet } from '../components/MarketplaceCallBackSheet'
import { OfferCard } from '../components/OfferCard'
import { insuranceProductsList, islamicInsuranceProductsList, marketplacePicture, type Offered } from '../products'
import { useInsuranceProducts } from '../useInsuranceProducts'
import '../texts'

const savedQuotes: Partial<Record<InsuranceProduct, RouteName>> = {
  MOTOR: ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING,
  HOME: ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
  PET: ROUTE_INSURANCE_PET_RETRIEVE_QUOTE,
}

export function InsuranceMarketplaceScreen({ navigation }: ScreenProps) {
  const w = useWords('marketPlace')
  const common = useWords()
  const { state, entitled, eligibleProducts, isIslamicAccount, choose, campaignInfoSheet } = useInsuranceProducts()
  const count = useInsuranceRenewal().vehicles.length
  const [category, setCategory] = useState(0)
  const [sheet, setSheet] = useState<'retrieve' | 'callBack'>()
  const close = () => setSheet(undefined)
  const categories = isIslamicAccount ? islamicInsuranceProductsList : insuranceProductsList
  const shown = (categories[category] ?? []).flatMap((type) =>
    entitled.filter(({ productType }) => productType === type),
  )
  const home = eligibleProducts.find(({ productType }) => productType === InsuranceProducts.HOME)
  const hasMotor = entitled.some(({ productType }) => productType === InsuranceProducts.MOTOR)

  const onClickToNavigate = (product: Offered) =>
    eligibleProducts.includes(product)
      ? choose(product)
      : navigation.navigate(ROUTE_MARKETPLACE_PRODUCT_FEATURES, {
          title: w(product.title),
          productType: product.productType,
        })
  const retrieve = (route: RouteName) => {
    close()
    navigation.navigate(route)
  }

  const shop = () => (
    <>
      {home && (
        <OfferCard
          title={w('homeInsurance')}
          text={w('inauguralOffer')}
          picture={marketplacePicture('home')}
          onPress={() => choose(home)}
        />
      )}
      <Section title={w('buyInsurance')}>
        {!isIslamicAccount && (
          <Pills
            label={w('buyInsurance')}
            options={[0, 1, 2, 3]}
            textOf={(at) => w(`product${at + 1}`)}
            isChosen={(at) => at === category}
            onChoose={setCategory}
          />
        )}
        <View style={styles.grid}>
          {shown.map((product) => (
            <Touchable
              key={product.productType}
              role="button"
              onPress={() => onClickToNavigate(product)}
              style={styles.card}
            >
              <Picture path={marketplacePicture(product.image)} height={100} fills />
              <Text variant="subtitle3" align="center">
                {w(product.title)}
              </Text>
            </Touchable>
          ))}
        </View>
        {!shown.length && <Note>{common('notEligibleProducts')}</Note>}
      </Section>
      {eligibleProducts.some(({ flag }) => flag === 'isValid') && (
        <OfferCard
          title={w('digiTitle')}
          text={w('digiText')}
          picture={marketplacePicture(isIslamicAccount ? 'termIsl' : 'termCritical')}
          onPress={() => navigation.navigate(ROUTE_MULTI_INSURANCE_MARKETPLACE, { digiTerm: true })}
        />
      )}
    </>
  )

  return (
    <Page title={w('title')}>
      <Picture path={marketplacePicture('landing-banner')} height={160} fills />
      <Loaded state={state}>{shop}</Loaded>
      <View>
        <JourneyRow id="retrieveQuote" onPress={() => setSheet('retrieve')} />
        {hasMotor && (
          <JourneyRow
            id="renew"
            value={count > 0 && w('renewalCount', { due: count })}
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
          icon={<ShieldIcon />}
          title={w('multiInsurance')}
          onPress={() => navigation.navigate(ROUTE_MULTI_INSURANCE_MARKETPLACE, {})}
        />
        <ListRow
          icon={<GraduationIcon />}
          title={w('childEduc.title')}
          onPress={() => navigation.navigate(ROUTE_INSURANCE_MARKETPLACE_CHILDEDU)}
        />
        <ListRow
          icon={<HeadsetIcon />}
          title={w('needHelp')}
          text={w('needHelpText')}
          onPress={() => setSheet('callBack')}
        />
      </View>
      <Note>{w('disclaimerDesc')}</Note>
      <InsuranceInfoSheet
        label={w('disclaimerReadMore')}
        title={common('disclaimerTitle')}
        text={common('disclaimerContent')}
      >
        <Text>{common('insuranceProvider')}</Text>
        <Text>{common('writeToUs', { address: common('assuranceMail') })}</Text>
      </InsuranceInfoSheet>
      <Sheet visible={sheet === 'retrieve'} onDismiss={close} title={common('journeys.retrieveQuote')}>
        <View>
          {entitled.map(({ productType, icon, title }) => {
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

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.md },
  card: { width: '48%', gap: spacing.xs },
})
