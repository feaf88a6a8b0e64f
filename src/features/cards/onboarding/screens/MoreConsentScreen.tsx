import { useTranslation } from 'react-i18next'
import { Button, CheckField, Page, Section, useForm, YesNoField } from '@/core/components'
import { InfoIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT,
  ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT,
  ROUTE_CARD_ONBOARDING_MORE_CONSENT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { SegmentNoteRow } from '../../shared/pictures'
import { hasOption, progressOf } from '../application'
import { useCardApplication } from '../useCardApplication'

export default function MoreConsentScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_MORE_CONSENT>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const submitCardApplication = useCardApplication(route.params)
  const form = useForm(
    {
      payProtectConsent: undefined as boolean | undefined,
      creditLimitConsent: false,
      dealsConsent: false,
      communicationsConsent: false,
    },
    { payProtectConsent: (answer) => answer === undefined && text('moreConsent.choose') },
    { keeps: false },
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
      action={{ label: hasDigitalStep ? t('common.continue') : text('moreConsent.submit'), onPress: goOn }}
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
