import { Fragment } from 'react'
import { Button, Layout, ListRow, Page, Text } from '@/core/components'
import { DocumentIcon, HelpIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { Markdown } from '@/core/components/markdown/Markdown'
import { PdfView } from '@/core/documents/PdfView'
import type { SectionIn } from '@/core/i18n/textKeys'
import type {
  ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS,
  ROUTE_CARD_ONBOARDING_FAQ_DETAILS,
  ROUTE_CARD_ONBOARDING_RENDER_PDF,
  ROUTE_CARD_ONBOARDING_TNC,
  ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { FaqPage } from '../../shared/FaqPage'
import { useCardTexts } from '../../shared/hooks'
import { CardIllustration } from '../../shared/pictures'
import { openLink, siteUrl } from '../documents'
import { getIcon } from '../getIcon'
import { OfferPicture } from '../sections'
import '../texts'

export function BenefitDetails({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS>) {
  const text = useCardTexts('cardOnboarding.benefitDetail')
  return (
    <Page title={text('pageTitle')} isTextOnly>
      {route.params.clause.map(({ type, link = '', markdownValue = '' }, at) => (
        <Fragment key={at}>
          {type === 'Markdown' && <Markdown>{markdownValue}</Markdown>}
          {type === 'Link' && (
            <ListRow
              icon={<HelpIcon />}
              title={text('faqTitle')}
              text={text('faqDesc')}
              onPress={() => openLink(text('pageTitle'), link)}
            />
          )}
        </Fragment>
      ))}
    </Page>
  )
}

export function WelcomeOfferDetails({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS>) {
  const text = useCardTexts('cardOnboarding.offerDetailPage')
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

export function FAQDetails({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_FAQ_DETAILS>) {
  const { title, faqs = [] } = route.params.faqData
  return <FaqPage title={title} faqs={faqs} />
}

export function CardOnboardingTNC({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_TNC>) {
  const text = useCardTexts('cardOnboarding.tncPage')
  return (
    <Page title={text('pageTitle')} isTextOnly>
      <TNCViewer isLoaderRequired tncType={route.params.tncKey} />
    </Page>
  )
}

export function CardDocumentPdfView({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_RENDER_PDF>) {
  return (
    <Layout.Base header={<PageHeader title={route.params.title} />}>
      <PdfView {...route.params} />
    </Layout.Base>
  )
}

function TextPage({ name }: { name: SectionIn<'productCreditCard.cardOnboarding'> }) {
  const text = useCardTexts(`cardOnboarding.${name}`)
  return (
    <Page title={text('pageTitle')} isTextOnly>
      {[1, 2, 3, 4].map((paragraph) => (
        <Text key={paragraph} heighted>
          {text(`desc${paragraph}`)}
        </Text>
      ))}
    </Page>
  )
}

export const DataCollectionPolicy = () => <TextPage name="dataCollection" />
export const StandingInstructionsAgreement = () => <TextPage name="standingInstructionsAgreement" />
export const PromiseToPurcashe = () => <TextPage name="promiseToPurchase" />

export function PayProtectPage() {
  const text = useCardTexts('cardOnboarding.payProtectPage')
  return (
    <Page title={text('pageTitle')} picture={<CardIllustration sign={<ShieldIcon />} />} intro={text('intro')}>
      {['shield', 'cash', 'document'].map((icon, at) => (
        <ListRow key={icon} icon={getIcon(icon)} title={text(`step${at + 1}`)} text={text(`step${at + 1}Desc`)} />
      ))}
      <Button link onPress={() => openLink(text('stepsProccessUrlTitle'), siteUrl('pay-protect'))}>
        {text('stepsProccessUrlTitle')}
      </Button>
    </Page>
  )
}
