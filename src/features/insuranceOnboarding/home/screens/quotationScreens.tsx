/*
 * Takes a priced quotation through domestic helpers and personal details to payment. What travels
 * between the screens is the quotation's id with its insured data, carried in the route's params,
 * and each screen builds its frame from that id. Changing the helpers may answer with another id,
 * so the params are rewritten before the customer goes on. The details must be saved before the
 * payment summary opens, and paying asks for a code before the policy is issued and the journey
 * ends on the confirmation.
 */
import { useState } from 'react'
import {
  DateField,
  FailedState,
  Icon,
  ListRow,
  Loaded,
  OutlinedCard,
  Section,
  SelectField,
  Text,
  TextField,
  ThemedTag,
  useForm,
} from '@/core/components'
import { CloseIcon, MinusIcon, PlusIcon, UsersIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ReviewRows } from '@/core/journey/summary'
import { CountryField } from '@/core/lists/CountryField'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_HOME_CONFIRMATION,
  ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_HOME_EXTRA_COVERAGE,
  ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY,
  ROUTE_INSURANCE_HOME_QUOTATION,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getCountryName } from '@/core/utils/countries'
import { toDate } from '@/core/utils/dates'
import type { KeyIn, TextsOf } from '@/core/i18n/textKeys'
import { formatEidNo } from '@/core/utils/texts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { ContactFields, contactOf } from '../../common/components/ContactFields'
import { type Payment, PaymentStep, paymentTelling } from '../../common/components/PaymentStep'
import { Points, Spread } from '../../common/components/pieces'
import { PlanHead } from '../../common/components/PlanHead'
import { type Frame, LoadedStep, Step } from '../../common/components/Step'
import { Insurance_Disclaimer, INSURANCE_NAME } from '../../common/constants'
import { contactRules, emiratesIdRules, filled } from '../../common/fieldRules'
import { formatMobileNum, inDirhams, oicFormatDate, today } from '../../common/formats'
import { type InsuranceProfile, userProfile } from '../../common/state'
import { tellAsFailed } from '../../common/tellAsFailed'
import { genderList, useWords } from '../../common/useWords'
import { genderOf } from '../../documents/state'
import { KeyFactsSheet } from '../components/KeyFactsSheet'
import { DOMESTIC_HELPER_CHARGE } from '../covers'
import type { Quoted } from '../routes'
import { type HomePremium, issuePolicy, saveCustomerDetails, updateDomesticHelpers } from '../state'
import { useHomeQuote } from '../useHomeQuoteRows'
import { useHomeQuoteFrame } from '../useHomeStep'
import '../texts'

/**
 * The screens for the price, the details and the payment share the params of the quotation route,
 * so one value can be handed along unchanged.
 */
type QuotedProps = ScreenProps<typeof ROUTE_INSURANCE_HOME_QUOTATION>

/** The quotation after a change of the helpers that it covers, which may have given it another id. */
const withHelpers = ({ quoteId, insured }: Quoted, domesticHelpers: number, newId = quoteId): Quoted => ({
  quoteId: newId,
  insured: { ...insured, domesticHelpers },
})

/**
 * The price and the rows are derived from the params. Rewriting the params is therefore enough to
 * make the screen show the changed quotation.
 */
export function HomeQuotationScreen({ navigation, route: { params } }: QuotedProps) {
  const w = useWords('quote.homeInsurance')
  const frame = useHomeQuoteFrame(0.6, params.quoteId)
  const { state, price, rows, helpers: count } = useHomeQuote(params)
  // The params are set in place, so the customer stays on this screen. The count is the one that
  // was sent, here 0, and if the answer holds no id, the default in withHelpers keeps the old one.
  const removing = useOrder(updateDomesticHelpers, {
    onSuccess: (answer, sent) => navigation.setParams(withHelpers(params, sent.count, answer.quoteId)),
    onLost: tellAsFailed,
  })
  const removeAddOn = () => removing.send({ quoteId: params.quoteId, count: 0 })
  // While helpers are being removed the step shows as loading, and without a loaded price its
  // button is disabled. The row below the card passes the current count along, so the counter can
  // start from it.
  return (
    <Step
      frame={frame}
      heading={w('quoteHeading')}
      loading={removing.waiting}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS, params)}
      disabled={!price || state.loading}
    >
      <Loaded state={state}>
        {() =>
          price ? (
            <>
              <HomeQuoteCard price={price} rows={rows} removeAddOn={count ? removeAddOn : undefined} />
              <ListRow
                icon={<UsersIcon />}
                title={w(count ? 'helpers.change' : 'helpers.add')}
                text={w('helpers.each', { amount: inDirhams(DOMESTIC_HELPER_CHARGE) })}
                onPress={() => navigation.navigate(ROUTE_INSURANCE_HOME_EXTRA_COVERAGE, { ...params, count })}
              />
            </>
          ) : (
            <NoPrice onRetry={state.retry} />
          )
        }
      </Loaded>
    </Step>
  )
}

/**
 * Stands in for the price on both the quotation and the payment screen when the read came back
 * without one. The retry belongs to the caller, which passes that of its own read.
 */
function NoPrice({ onRetry }: { onRetry: () => void }) {
  const w = useWords('quote.homeInsurance')
  return <FailedState title={w('noPrice')} text={w('noPriceText')} onRetry={onRetry} />
}

/**
 * Here the total is required, so the card and the payment can use it without checking again.
 */
type HomePrice = HomePremium & { total: number }
type CardProps = {
  price: HomePrice
  rows: ReviewRows
  /** Given while domestic helpers are covered. */
  removeAddOn?: () => void
}

function HomeQuoteCard({ price: { total, totalBeforeDiscount }, rows, removeAddOn }: CardProps) {
  const w = useWords()
  // With 1,200 before and 1,000 now the saving is 200. An earlier price that is missing or equal
  // to the total gives undefined or 0, and neither shows the tag. The double negation below
  // matters for the 0: React Native refuses a bare number outside a Text.
  const totalSaved = totalBeforeDiscount && totalBeforeDiscount - total
  return (
    <OutlinedCard>
      {!!totalSaved && (
        <ThemedTag themeVariant="semantic.success" alignSelf="flex-start">
          {w('promotionalOffer')}
        </ThemedTag>
      )}
      <PlanHead name={w('quote.homeInsurance.perYear')} total={total} before={totalBeforeDiscount} />
      <ReviewList rows={[...rows, { label: w('youSaved'), value: totalSaved ? inDirhams(totalSaved) : undefined }]} />
      {removeAddOn && (
        <Spread>
          <Text wrap variant="subtitle3">
            {w('quotation.homeInsurance.domesticAdded')}
          </Text>
          <Icon
            touchable
            testID="removeAddon"
            aria-label={w('quote.homeInsurance.helpers.remove')}
            onPress={removeAddOn}
          >
            <CloseIcon />
          </Icon>
        </Spread>
      )}
    </OutlinedCard>
  )
}

/**
 * The counter runs from 1 to this number. Both bounds are kept by disabling the buttons, as the
 * handlers in the parent add and subtract without a check of their own.
 */
const MOST_HELPERS = 3

type CounterProps = { totalCount: number; onIncrement: () => void; onDecrement: () => void }

/**
 * The lower bound is 1 and not 0 because dropping all helpers is done on the quotation screen.
 */
function DomesticHelperCounter({ totalCount, onIncrement, onDecrement }: CounterProps) {
  const w = useWords('quote.homeInsurance.helpers')
  // Builds what the two buttons have in common. The icons carry no text, so the label is what a
  // screen reader announces, and the key type limits it to names among the helper texts.
  const button = (name: KeyIn<'codes.insuranceOnboarding.quote.homeInsurance.helpers'>, disabled: boolean) => ({
    touchable: true,
    chip: true,
    disabled,
    opacity: disabled ? 0.4 : 1,
    'aria-label': w(name),
  })
  // The live region lets a screen reader announce the new count after a tap. The amount below
  // follows it: two helpers show twice the charge for one.
  return (
    <OutlinedCard>
      <Text variant="subtitle3" align="center">
        {w('howMany')}
      </Text>
      <Spread>
        <Icon {...button('fewer', totalCount <= 1)} testID="decrementButton" onPress={onDecrement}>
          <MinusIcon />
        </Icon>
        <Text variant="subtitle2" aria-live="polite">
          {totalCount}
        </Text>
        <Icon {...button('more', totalCount >= MOST_HELPERS)} testID="incrementButton" onPress={onIncrement}>
          <PlusIcon />
        </Icon>
      </Spread>
      <Text grey align="center">
        {inDirhams(totalCount * DOMESTIC_HELPER_CHARGE)}
      </Text>
    </OutlinedCard>
  )
}

/**
 * Each name serves for two texts, the title and, with Cost appended, the line below it. An expense
 * added here needs both.
 */
const renderCoveredExpenses = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>) => (
  <Section title={w('quotationCoverage.whatCovered')}>
    <Points
      points={['accidentalDeath', 'medicaExpenses', 'repatriationExpenses'].map((name) => ({
        title: w(`quotationCoverage.${name}`),
        text: w(`quotationCoverage.${name}Cost`),
      }))}
    />
  </Section>
)

/**
 * The chosen number stays on this screen until it is confirmed, so going back without confirming
 * changes nothing in the quotation. The button states the full amount for the number shown.
 */
export function HomeExtraCoverageScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_HOME_EXTRA_COVERAGE>) {
  const w = useWords('quote.homeInsurance')
  const { quoteId } = route.params
  const frame = useHomeQuoteFrame(0.6, quoteId)
  // The quotation screen passes a count of 0 when no helpers are covered. The || turns that into a
  // start at 1, where ?? would keep the 0; a count of 2 stays 2.
  const [count, setCount] = useState(route.params.count || 1)
  // popTo returns to the quotation screen already in the stack and gives it the new params, so no
  // second copy is put on top and the counter is gone from the way back.
  const { send, waiting } = useOrder(updateDomesticHelpers, {
    onSuccess: (answer, sent) =>
      navigation.popTo(ROUTE_INSURANCE_HOME_QUOTATION, withHelpers(route.params, sent.count, answer.quoteId)),
    onLost: tellAsFailed,
  })

  return (
    <Step
      frame={frame}
      heading={w('helpers.name')}
      label={w('helpers.confirm', { amount: inDirhams(count * DOMESTIC_HELPER_CHARGE) })}
      onNext={() => send({ quoteId, count })}
      loading={waiting}
    >
      <DomesticHelperCounter
        totalCount={count}
        onIncrement={() => setCount(count + 1)}
        onDecrement={() => setCount(count - 1)}
      />
      {renderCoveredExpenses(w)}
      <KeyFactsSheet cover="helpers" title={w('helpers.name')} />
    </Step>
  )
}

/**
 * The form is rendered only once the profile is there, because it takes its starting values from
 * it.
 */
export function HomeCustomerDetailsScreen({ route: { params } }: QuotedProps) {
  const frame = useHomeQuoteFrame(0.75, params.quoteId)
  return (
    <LoadedStep frame={frame} state={useRead(userProfile)}>
      {(profile) => <HomeCustomerForm frame={frame} quoted={params} profile={profile} />}
    </LoadedStep>
  )
}

/**
 * Starts from the customer's profile, lets the gaps be filled and saves the result under the
 * quotation's id.
 */
function HomeCustomerForm({ frame, quoted, profile }: { frame: Frame; quoted: Quoted; profile: InsuranceProfile }) {
  const w = useWords('customerDetails')
  const navigation = useNavigation()
  const { nationalityCode: code } = profile
  // Missing profile data leaves its field empty for the rules to catch. A nationality code without
  // a known country name is shown as the code itself, and without a code no country is selected.
  const form = useForm(
    {
      ...contactOf(profile),
      eid: formatEidNo(profile.eid ?? ''),
      eidExpiry: toDate(profile.eidExpiry),
      dob: toDate(profile.birthday),
      gender: genderOf(profile.gender),
      nationality: code ? { code, name: getCountryName(code) ?? code } : undefined,
    },
    { ...contactRules, eid: emiratesIdRules, eidExpiry: filled, dob: filled, gender: filled, nationality: filled },
  )
  // The payment summary opens only after the details have been saved, with the same quotation that
  // came in.
  const { send, waiting } = useOrder(saveCustomerDetails, {
    onSuccess: () => navigation.navigate(ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY, quoted),
    onLost: tellAsFailed,
  })
  // The fields named here are sent in another form than the one they are edited in: the mobile
  // number and dates are reformatted, and of the country only the code goes out. The rest is sent
  // as it stands, so a field added to the form reaches the order without further work.
  const next = form.submit(({ mobile, dob, eidExpiry, nationality, ...rest }) =>
    send({
      ...rest,
      quoteId: quoted.quoteId,
      mobile: formatMobileNum(mobile),
      dob: oicFormatDate(dob),
      eidExpiry: oicFormatDate(eidExpiry),
      nationality: nationality?.code,
    }),
  )
  // An Emirates ID that came with the profile can't be edited. Otherwise it is formatted again
  // with each change, and the handler for that must stay after the spread, since the later prop
  // replaces the one before it. The date fields rule out an expiry before today and a birthday
  // after it.
  return (
    <Step frame={frame} heading={w('heading')} intro={w('description')} onNext={next} loading={waiting}>
      <ContactFields text={form.text} longestName={40} />
      <TextField
        label={w('eid')}
        keyboardType="number-pad"
        editable={!profile.eid}
        {...form.text('eid')}
        onChangeText={(text) => form.set('eid', formatEidNo(text))}
      />
      <DateField label={w('eidExpiry')} minimumDate={today()} {...form.choice('eidExpiry')} />
      <DateField label={w('dob')} maximumDate={today()} {...form.choice('dob')} />
      <SelectField label={w('gender')} options={genderList()} {...form.choice('gender')} />
      <CountryField label={w('nationality')} {...form.choice('nationality')} />
    </Step>
  )
}

/**
 * Returns the function that starts the payment. The price may still be undefined, as the hook has
 * to run on each render, including those before the price is loaded; the function is handed out
 * only on the branch that has one. On success the journey finishes on the confirmation with the
 * premium and the transaction's reference.
 */
function useHomePolicyPayment(quoteId: string, price: HomePrice | undefined, frame: Frame) {
  const w = useWords('confirm.home')
  const { sendWithCode } = useOrderWithCode(issuePolicy, {
    onSuccess: ({ transactionRefNo }) =>
      finishJourney(ROUTE_INSURANCE_HOME_CONFIRMATION, {
        policyData: { product: INSURANCE_NAME.HOME_INSURANCE.toLowerCase(), premium: price?.total },
        transactionReference: transactionRefNo,
        description: w('description'),
        message: w('message'),
      }),
    ...paymentTelling(),
  })
  // The chosen account supplies the number and branch, and the price supplies the premium's id.
  // The header repeats the summary's title and its progress of 0.9, so the bar doesn't jump when
  // the code is asked for.
  const moveToOTPScreen = ({ source }: Payment) =>
    sendWithCode(
      {
        fromAccount: source.accountNumber,
        fromAccountBranch: source.branch,
        isDisclaimerAgreed: true,
        isPaymentConfirmed: true,
        premiumId: price?.premiumId,
        quoteId,
      },
      { header: { progress: 0.9, headerText: frame.title } },
    )
  return moveToOTPScreen
}

/**
 * Shows the final price and rows and lets the customer pay from an account. If the read succeeds
 * without a price, a plain step with a retry takes the place of the payment, so no policy can be
 * ordered without one.
 */
export function HomePaymentSummaryScreen({ route: { params } }: QuotedProps) {
  const frame = useHomeQuoteFrame(0.9, params.quoteId)
  const { state, price, rows } = useHomeQuote(params)
  // The id in the loaded quotation takes precedence, and the one from the params serves until
  // there is a response. The call stands before any branch on the price because hooks must run in
  // the same order on each render.
  const moveToOTPScreen = useHomePolicyPayment(state.response?.quoteId ?? params.quoteId, price, frame)
  return (
    <LoadedStep frame={frame} state={state}>
      {() =>
        !price ? (
          <Step frame={frame}>
            <NoPrice onRetry={state.retry} />
          </Step>
        ) : (
          <PaymentStep
            accountsOnly
            frame={frame}
            price={price}
            rows={rows}
            disclaimer={Insurance_Disclaimer.Home}
            onPay={moveToOTPScreen}
          />
        )
      }
    </LoadedStep>
  )
}
