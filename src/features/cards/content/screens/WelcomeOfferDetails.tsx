import { ListRow, Page, Text } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openLink } from '../documents'
import { OfferPicture } from '../sections'

export default function WelcomeOfferDetails({
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.offerDetailPage')
  const { title, subTitle, description, secondaryImageUrl, terms } = route.params.welcomeOffer
  return (
    <Page
      title={text('pageTitle')}
      picture={<OfferPicture name={secondaryImageUrl} />}
      heading={title}
      intro={subTitle}
    >
      <Text heighted grey>
        {description}
      </Text>
      {!!terms && (
        <ListRow
          icon={<DocumentIcon />}
          title={text('detailedTermsTitle')}
          text={text('detailedTermsDesc')}
          onPress={() => openLink(text('offerTermsLabel'), terms)}
        />
      )}
    </Page>
  )
}
