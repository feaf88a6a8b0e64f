import { InfoMessageRow, ListPage, ListRow, Page, ResultPage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import type { KeyIn } from '@/core/i18n/textKeys'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_MARKETPLACE,
  ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS,
  ROUTE_MARKETPLACE_PRODUCT_FEATURES,
  ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE,
  ROUTE_MULTI_INSURANCE_MARKETPLACE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Picture, Points } from '../../common/components/pieces'
import { InsuranceProducts } from '../../common/constants'
import { useWords } from '../../common/useWords'
import { marketPlaceKey, marketplacePictures, productFeatures } from '../products'
import { useInsuranceProducts } from '../useInsuranceProducts'
import '../texts'

const backToMarketplace = () => finishJourney(ROUTE_INSURANCE_MARKETPLACE)

const { CRITICAL, TERM, MOTOR, HOME, PET } = InsuranceProducts
const pickerOrder = [CRITICAL, TERM, MOTOR, HOME, PET]

export function MultiInsuranceScreen({ route }: ScreenProps<typeof ROUTE_MULTI_INSURANCE_MARKETPLACE>) {
  const w = useTexts(marketPlaceKey)
  const { state, eligibleProducts, setCampaign, campaignInfoSheet } = useInsuranceProducts()
  const { digiTerm } = route.params
  return (
    <>
      <ListPage
        title={w(digiTerm ? 'digiTitle' : 'multiInsurance')}
        heading={w('selectToStart')}
        state={state}
        items={(digiTerm ? pickerOrder.slice(0, 2) : pickerOrder).flatMap((type) =>
          eligibleProducts.filter(({ productType }) => productType === type),
        )}
        row={(product) => <ListRow icon={product.icon} title={w(product.title)} onPress={() => setCampaign(product)} />}
      />
      {campaignInfoSheet}
    </>
  )
}

export function MarketplaceProductFeaturesScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_MARKETPLACE_PRODUCT_FEATURES>) {
  const w = useWords()
  const { title, productType } = route.params
  const { heading, description, keyCoverages } = productFeatures(w, productType)
  return (
    <Page
      title={title}
      heading={heading}
      intro={description}
      action={{ label: w('next'), onPress: () => navigation.navigate(ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE, { title }) }}
    >
      <Points points={keyCoverages} />
    </Page>
  )
}

export function ProductIneligibleScreen({ route }: ScreenProps<typeof ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE>) {
  const w = useWords()
  return (
    <ResultPage
      variant="info"
      title={route.params.title}
      text={`${w('notEligibleProduct')} ${w('writeToUs', { address: w('assuranceMail') })}`}
      action={{ label: w('done'), onPress: backToMarketplace }}
    />
  )
}

export function ChildEducationComingSoonScreen() {
  const w = useWords()
  const text = (name: KeyIn<'codes.insuranceOnboarding.marketPlace.childEduc'>) => w(`marketPlace.childEduc.${name}`)
  return (
    <Page
      title={text('title')}
      picture={<Picture path={marketplacePictures.educationBanner} height={200} />}
      heading={text('heading')}
      intro={text('description')}
      action={{ label: w('okButton'), onPress: backToMarketplace }}
    >
      <Points points={[{ title: text('sub1') }, { title: text('sub2') }]} />
      <InfoMessageRow infoMessage={text('comingSoon')} />
    </Page>
  )
}

export function MarketplaceHelpSuccessScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS>) {
  const w = useWords()
  return (
    <ResultPage
      picture={<Picture path={marketplacePictures.helpSuccess} width={240} height={160} />}
      title={w('marketPlace.thankYou')}
      text={w('marketPlace.executiveReach', route.params)}
      action={{ label: w('done'), onPress: backToMarketplace }}
    >
      <InfoMessageRow infoMessage={w('marketPlace.youMayReach', { address: w('assuranceMail') })} />
    </ResultPage>
  )
}
