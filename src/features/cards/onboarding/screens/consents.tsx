import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button, CheckField, Page, RadioField, rules, Section, useForm, YesNoField } from '@/core/components'
import { InfoIcon, ShieldIcon, SmartphoneIcon } from '@/core/components/icons/drawings'
import { ReviewPage } from '@/core/journey/ReviewPage'
import {
  ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT,
  ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT,
  ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS,
  ROUTE_CARD_ONBOARDING_MORE_CONSENT,
  type ROUTE_CARD_ONBOARDING_REVIEW_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AgreementConsent } from '../../content/AgreementConsent'
import { CardFeesAndChargesList } from '../../content/sections'
import { useCardTexts } from '../../shared/hooks'
import { CardIllustration, SegmentNoteRow } from '../../shared/pictures'
import { hasOption, progressOf } from '../application'
import { useCardApplication } from '../useCardApplication'
import { useEmploymentRows } from './employment'
import '../texts'

export function ApplicationReview({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_REVIEW_PAGE>) {
  const { t } = useTranslation()
  const text = useCardTexts('cardOnboarding')
  const { cardData, eidName, creditLimit } = route.params
  const employment = useEmploymentRows(route.params, () =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS, route.params),
  )
  const form = useForm({ agreed: false }, { agreed: rules.required(text('review.mustAgree')) })
  return (
    <ReviewPage
      progress={progressOf(route.params, 2.5)}
      summary={{
        amount: creditLimit,
        currency: 'AED',
        caption: text('review.limit'),
        rows: [
          { label: text('review.card'), value: cardData.title },
          { label: text('review.name'), value: eidName },
          ...employment,
        ],
      }}
      footer={<AgreementConsent {...form.choice('agreed')} />}
      action={{
        label: t('kit.continue'),
        onPress: form.submit(() => navigation.navigate(ROUTE_CARD_ONBOARDING_MORE_CONSENT, route.params)),
      }}
    >
      <CardFeesAndChargesList isCompact card={cardData} />
    </ReviewPage>
  )
}

export function MoreConsentScreen({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_MORE_CONSENT>) {
  const { t } = useTranslation()
  const text = useCardTexts('cardOnboarding')
  const submitCardApplication = useCardApplication(route.params)
  const form = useForm(
    {
      payProtectConsent: undefined as boolean | undefined,
      creditLimitConsent: false,
      dealsConsent: false,
      communicationsConsent: false,
    },
    { payProtectConsent: (answer) => answer === undefined && text('moreConsent.choose') },
  )
  const hasDigitalStep = hasOption(route.params.cardData, 'DIGITAL_CARD')
  const goOn = form.submit((values) => {
    const consents = { ...values, payProtectConsent: values.payProtectConsent === true }
    if (hasDigitalStep) navigation.navigate(ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT, { ...route.params, consents })
    else submitCardApplication(consents, false)
  })
  return (
    <Page
      title={text('title')}
      progress={progressOf(route.params, 3)}
      action={{ label: hasDigitalStep ? t('kit.continue') : text('moreConsent.submit'), onPress: goOn }}
    >
      <SegmentNoteRow sign={<ShieldIcon />} text={text('moreConsent.payProtectNote')} />
      <YesNoField label={text('moreConsent.payProtect')} {...form.choice('payProtectConsent')} />
      <Button link icon={<InfoIcon />} onPress={() => navigation.navigate(ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT)}>
        {text('moreConsent.aboutPayProtect')}
      </Button>
      <Section title={text('moreConsent.optional')}>
        {(['creditLimitConsent', 'dealsConsent', 'communicationsConsent'] as const).map((name) => (
          <CheckField key={name} label={text(`moreConsent.${name}`)} {...form.choice(name)} />
        ))}
      </Section>
    </Page>
  )
}

export function DigitalCardConsentScreen({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT>) {
  const text = useCardTexts('cardOnboarding')
  const submitCardApplication = useCardApplication(route.params)
  const [isDigital, setIsDigital] = useState(true)
  return (
    <Page
      title={text('digitalCardConsent.pageTitle')}
      progress={progressOf(route.params, 4)}
      picture={<CardIllustration sign={<SmartphoneIcon />} />}
      heading={text('digitalCardConsent.heading')}
      action={{
        label: text('moreConsent.submit'),
        onPress: () => submitCardApplication(route.params.consents, isDigital),
      }}
    >
      <RadioField
        options={[
          { value: true, label: text('digitalCardConsent.digital'), text: text('digitalCardConsent.digitalDesc') },
          { value: false, label: text('digitalCardConsent.physical'), text: text('digitalCardConsent.physicalDesc') },
        ]}
        value={isDigital}
        onChange={setIsDigital}
      />
    </Page>
  )
}
