import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { loansClickEvents } from '@/core/analytics/journeys'
import { Button, ContactUs, ContactUsTypes, Loaded, Page, Section, Text, TextField, useForm } from '@/core/components'
import { slotLabel } from '@/core/journey/AppointmentSlots'
import { ROUTE_LOANS_GENERIC_LANDING } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useFreshRead } from '@/core/state/useFreshRead'
import { useOrder } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { useResumeOffer } from '../../offer/useOffer'
import { refusalText, useLoanExit, useRefusalBanner } from '../../shared/journey'
import { SALARY_ACCOUNT_STATUS } from '../../shared/loansEnums'
import { InfoDetailCard, ThreePartLinkText } from '../../shared/pieces'
import { type LoanKey, type LoanKeyIn, useLoanTranslation } from '../../shared/useLoanTranslation'
import { beginApplication } from '../beginApplication'
import { type BadgeStatus, LandingStep } from '../components/LandingStep'
import { hasDocuments, offerVariantOf, primaryActionOf } from '../progress'
import { getNTBJourneyStatus, type LandingStatus, nothingYet, submitSellerID } from '../state'

const { NTB_LANDING_EDIT_OFFER_CLICKED, NTB_LANDING_REVISED_OFFER_CLICKED, NTB_LANDING_RESUME_OFFER_CLICKED } =
  loansClickEvents

type Variant = ReturnType<typeof offerVariantOf>

const variants: Record<
  Variant,
  { texts: `ntbLanding.loanOffer.${Variant}`; badge?: BadgeStatus; analyticsId?: string }
> = {
  pending: { texts: 'ntbLanding.loanOffer.pending' },
  completed: { texts: 'ntbLanding.loanOffer.completed', badge: 'success', analyticsId: NTB_LANDING_EDIT_OFFER_CLICKED },
  revised: { texts: 'ntbLanding.loanOffer.revised', badge: 'warning', analyticsId: NTB_LANDING_REVISED_OFFER_CLICKED },
  resume: { texts: 'ntbLanding.loanOffer.resume', analyticsId: NTB_LANDING_RESUME_OFFER_CLICKED },
}

/** Shows the status of the application, and its next step. */
export default function GenericLanding({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_GENERIC_LANDING>) {
  const { t } = useTranslation()
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const exit = useLoanExit()
  useOnMount(() => !route.params.isResumed && beginApplication(dispatch))
  // Until a mobile number is verified, the bank can't identify the application.
  const isProved = useAppSelector(({ loans }) => loans.personalLoanJourney.preLoginOtp.validated)
  const known = useFreshRead(getNTBJourneyStatus, undefined, { skip: !isProved, hidesStale: true })
  const status = isProved ? known : { ...known, loading: false, response: nothingYet }
  const { title, route: next } = status.response
    ? primaryActionOf(status.response)
    : { title: undefined, route: undefined }

  return (
    <Page
      title={lt('welcome.screenTitle')}
      onBack={exit}
      heading={lt('ntbLanding.title')}
      intro={lt('ntbLanding.description')}
      action={
        !!title && { label: lt(title), onPress: next ? () => navigation.navigate(next) : exit, loading: status.loading }
      }
    >
      <Loaded state={status}>
        {({ loanOffer, casaAccount, documentsStatus }) => {
          const hasAccount = casaAccount?.status === SALARY_ACCOUNT_STATUS.COMPLETED
          const slot = casaAccount?.appointment
          const time =
            slot && [getFormattedDate(slot.date), slotLabel(slot), slot.branch].filter(Boolean).join(t('common.comma'))
          const booked = daysUntil(slot?.date) < 0 ? 'ntbLanding.salaryTransferAccount.past' : undefined
          const askBranch = hasAccount && !booked && !slot?.branch && (
            <>
              <Text grey>{lt('ntbLanding.salaryTransferAccount.askBranch')}</Text>
              <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
            </>
          )
          const step = (
            number: number,
            texts: `ntbLanding.${string}`,
            isDone = false,
            when?: string,
            done?: LoanKey,
            more?: ReactNode,
          ) => (
            <LandingStep number={number} status={isDone ? 'success' : undefined} title={lt(`${texts}.title`)}>
              <Text grey>{lt(isDone && done ? done : `${texts}.${isDone ? 'done' : 'description'}`)}</Text>
              {isDone && !!when && <Text variant="subtitle3">{when}</Text>}
              {more}
            </LandingStep>
          )
          return (
            <Section gap="lg">
              <LoanOfferSection key={loanOffer.status} {...loanOffer} isLocked={hasAccount} />
              {step(2, 'ntbLanding.salaryTransferAccount', hasAccount, time, booked, askBranch)}
              {step(3, 'ntbLanding.uploadDocuments', hasDocuments(documentsStatus))}
              {step(4, 'ntbLanding.userCredential')}
              {offerVariantOf(loanOffer.status) === 'pending' && <InfoDetailCard />}
            </Section>
          )
        }}
      </Loaded>
    </Page>
  )
}

function LoanOfferSection({
  status,
  sellerId = '',
  amount,
  installment,
  isLocked,
}: LandingStatus['loanOffer'] & { isLocked: boolean }) {
  const lt = useLoanTranslation()
  const name = offerVariantOf(status)
  const { texts, badge, analyticsId } = variants[name]
  const of = (key: LoanKeyIn<typeof texts>) =>
    lt(`${texts}.${key}` as LoanKey, { amount: aed(amount), installment: aed(installment) })
  const form = useForm(
    { sellerId },
    { sellerId: (id) => id !== sellerId && !/^(\d{4,8})?$/.test(id) && lt('labels.invalidSellerId') },
    { keeps: false },
  )
  const { resume, waiting } = useResumeOffer({ amount, installment })
  const showRefusal = useRefusalBanner()
  const seller = useOrder(submitSellerID, {
    onSuccess: resume,
    onError: (error) =>
      error.errorCode === 'INVALID_SELLER_ID' ? form.refuse('sellerId', refusalText(lt, error)) : showRefusal(error),
    onLost: showRefusal,
  })
  const isCompleted = name === 'completed'
  const open = form.submit((values) => (values.sellerId === sellerId ? resume() : seller.send(values)))
  return (
    <LandingStep number={1} status={badge} title={of('title')}>
      {name === 'revised' ? (
        <ThreePartLinkText part1={of('description.p1')} part2={of('description.p2')} part3={of('description.p3')} />
      ) : (
        !(isCompleted && amount === undefined) && <Text grey>{of('description')}</Text>
      )}
      {!!analyticsId && (!isCompleted || !!sellerId) && (
        <TextField
          label={lt('labels.sellerId')}
          keyboardType="phone-pad"
          returnKeyType="done"
          editable={!isCompleted}
          {...form.text('sellerId')}
        />
      )}
      {!!analyticsId && !(isCompleted && isLocked) && (
        <Button
          transparent={isCompleted}
          analyticsId={analyticsId}
          disabled={!form.isValid}
          loading={waiting || seller.waiting}
          onPress={open}
        >
          {of('btnText')}
        </Button>
      )}
    </LandingStep>
  )
}
