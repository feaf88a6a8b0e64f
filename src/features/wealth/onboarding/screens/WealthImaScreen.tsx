/*
 * Shows the investment agreement with its parties, sections, fees and risks, and takes the
 * customer's signature. The document is read for the `asker` of the current journey. Signing then
 * takes one of two ways: a new customer's consent is sent as a step of the product bundle, while
 * others order the account at once, with the currencies that the previous page left in the store,
 * and finish on the confirmation page.
 */
import { useState } from 'react'
import {
  Link,
  Loaded,
  Page,
  PageFooter,
  PageHeading,
  rules,
  Section,
  Text,
  useForm,
  useUserSegment,
} from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { Agreement } from '@/core/journey/Agreement'
import { ConsentLine } from '@/core/journey/ConsentLine'
import '@/core/journey/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_WEALTH_CONFIRMATION } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { isIslamic, isPrivate } from '@/core/utils/segments'
import { WEALTH_BUNDLE_PRODUCT, WEALTH_BUNDLE_PRODUCT_ISLAMIC } from '@/features/casa/onboarding/wealthBundle/products'
import { activeProductsSelector } from '@/features/casa/onboarding/wealthBundle/state'
import { useBundleStep } from '../../bundle/useBundleStep'
import { FeeSchedule } from '../components/FeeSchedule'
import { account, imaDocument } from '../state'
import type { MasterAgreement } from '../types'
import { useWealthJourney } from '../useWealthJourney'

/**
 * An agreement can only be accepted if all its parts can be shown: the sections, the fees of each kind and the risks.
 */
const isWhole = ({ sections, fees = [], riskDisclosure }: MasterAgreement) =>
  Boolean(sections?.some(({ content }) => content) && riskDisclosure && [0, 1, 2].every((kind) => fees[kind]?.length))

export default function WealthImaScreen() {
  const t = useTexts('codes.wealthOnboarding')
  const { asker, leave } = useWealthJourney()
  const currencies = useAppSelector((state) => state.wealthOnboarding.currencies)
  const document = useRead(imaDocument, asker)
  const [isReadingRisks, setIsReadingRisks] = useState(false)
  // Consent starts unticked and is required, and `sign` is reached only through `form.submit`, so
  // the rule is checked before anything is sent.
  const form = useForm({ agreed: false }, { agreed: rules.required(t('tickToGoOn')) }, { keeps: false })
  // Both ways of signing are set up in each render, because hooks can't depend on a condition.
  // `sign` uses just one of them, which is why the button's loading state looks at both.
  const bundleStep = useBundleStep(WEALTH_BUNDLE_PRODUCT.INVEST_ACCOUNT)
  const opening = useOrder(account, {
    onSuccess: (opened) =>
      finishJourney(ROUTE_WEALTH_CONFIRMATION, { journey: 'opening', account: opened, currencies }),
  })

  // A new customer has no segment yet, so the chosen products determine it.
  const { userSegments } = useUserSegment()
  const { INVEST_ACCOUNT_IS } = WEALTH_BUNDLE_PRODUCT_ISLAMIC
  const hasChosenIslamic = useAppSelector(activeProductsSelector).includes(INVEST_ACCOUNT_IS)
  // Decides the wording about the parties and, for new customers, the product to sign for. A
  // signed-in customer's segment counts even if the store still holds chosen products.
  const isForIslamic = asker.isNTB ? hasChosenIslamic : isIslamic(userSegments)

  // `productCode` matters only to the bundle step. The direct order names no product and sends the
  // mode and the currency codes instead: with AED and USD chosen, `currencies` is `['AED',
  // 'USD']`.
  const sign = () => {
    const productCode = isForIslamic ? INVEST_ACCOUNT_IS : WEALTH_BUNDLE_PRODUCT.INVEST_ACCOUNT
    if (asker.isNTB) bundleStep.send({ productCode, imaAccepted: true })
    else opening.send({ mode: asker.mode, data: { currencies: currencies.map(({ code }) => code), imaAccepted: true } })
  }
  // Serves as the end of the link and as the title of the sheet, so spaces around it are cut off.
  // Any space between the two halves of the link must therefore come from the end of `click_read`.
  const appendix = t('master_agreement.aggrement_link').trim()

  // The consent and the button are inside `Loaded`, so they come with the document and not before
  // it. An agreement that `isWhole` refuses is treated as empty: with fees for kinds 0 and 1 only,
  // `fees[2]` is undefined and the check fails. For the sections, one with content is enough. The
  // fee schedule is appended as the last section, with the next number as its id: after 8 sections
  // it gets 9. The exit text differs, as a new customer's entries aren't kept, while the risk
  // profile of others is.
  return (
    <Page
      title={t('stepper.master_agreement')}
      progress={0.9}
      onExit={leave}
      exitTitle={t('return_back.confirmation')}
      exitText={asker.isNTB ? t('return_back.warning_not_saved') : t('accountDetails.profileIsKept')}
    >
      <Loaded state={document} isEmpty={(agreement) => !isWhole(agreement)}>
        {(agreement) => (
          <>
            <PageHeading heading={t('master_agreement.title')} intro={t('master_agreement.scroll_acknowledge')} />
            <Parties {...agreement} isIslamic={isForIslamic} />
            <Agreement
              sections={[
                ...agreement.sections,
                {
                  id: agreement.sections.length + 1,
                  title: t('master_agreement.feeSchedule'),
                  content: <FeeSchedule fees={agreement.fees} isPrivate={isPrivate(userSegments)} />,
                },
              ]}
            />
            <Link text={t('master_agreement.click_read') + appendix} onPress={() => setIsReadingRisks(true)} />
            <ConsentLine {...form.choice('agreed')} text={t('master_agreement.customer_ackhowlegement')} />
            <Text variant="paragraph5" grey>
              {t('master_agreement.info')}
            </Text>
            <GotItInfoSheet
              showModel={isReadingRisks}
              title={appendix}
              content={<Markdown>{agreement.riskDisclosure ?? ''}</Markdown>}
              onDismiss={() => setIsReadingRisks(false)}
            />
            <PageFooter
              action={{
                label: t('confirm'),
                loading: opening.waiting || bundleStep.waiting,
                onPress: form.submit(sign),
              }}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}

/**
 * Without a `clientName` the line shows just the general word for the client; with one, that word
 * follows in brackets. `isIslamic` picks between the two definitions of the bank as a party.
 */
function Parties({ bankName, clientName, isIslamic }: MasterAgreement & { isIslamic: boolean }) {
  const t = useTexts('codes.wealthOnboarding')
  const client = t('master_agreement.client')
  return (
    <Section title={t('master_agreement.parties')} gap="sm">
      <Text heighted>{t('master_agreement.agreement_title')}</Text>
      <Text variant="subtitle3">{bankName}</Text>
      <Text variant="subtitle3">{clientName ? `${clientName} (${client})` : client}</Text>
      <Text grey>{t(`master_agreement.velmora_party_defination_${isIslamic ? 'islamic' : 'conv'}`)}</Text>
    </Section>
  )
}
