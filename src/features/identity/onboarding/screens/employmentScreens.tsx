/*
 * Collects the applicant's work details and saves them before the choice of a product. The type
 * chosen first decides the fields of the second screen. Employees then pass a check of their
 * salary, the self-employed go on to a list of industries, and others are saved at once. The store
 * carries the details between the screens, and both ways to save share one hook.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page, Sheet } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import {
  ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS,
  ROUTE_ONBOARDING_PRODUCTS_SELECTION,
  ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import type { ApiFailure } from '@/core/state/requestState'
import { useAsk, useOrder } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { BusinessIndustriesChecklist } from '@/features/applicant/employment/BusinessIndustriesChecklist'
import { EmploymentTypeList } from '@/features/applicant/employment/EmploymentTypeList'
import { setEmploymentDetails, setEmploymentType } from '@/features/casa/onboarding/employment/state'
import { useEfrCustomerDetails } from '../../faceCheck/state'
import { handleEFRError, repeatable } from '../../shared/handleEFRError'
import { EmploymentField, useEmploymentDetailsForm } from '../components/EmploymentField'
import {
  employmentKinds,
  employmentRequestOf,
  EmploymentTypes,
  HighRiskSelfEmployedIndustriesList,
  HOUSE_WIFE_KEYWORDS,
  isInvalidEidData,
  passesCheck,
  refusesJob,
  SALARY_LIMITS,
} from '../onboardingEmploymentHelpers'
import {
  type EmploymentData,
  validateCustomerSalary,
  saveOnboardingAllEmploymentDetails,
  setCustomerInfo,
  checkTadbeerEligibility,
  useOnboardingEmploymentData,
} from '../state'
import '../texts'
import '../../shared/texts'

const { SALARIED, SELF_EMPLOYED, HOMEMAKER } = EmploymentTypes

/** A refusal is the answer to the check, and told by the form. */
const checking = { onError: (error: ApiFailure) => refusesJob(error) || handleEFRError(error) }

/**
 * Shared by the details and the industries screens, so both store, send and move on in the same
 * way.
 */
function useSaveAllEmploymentData() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { send, waiting } = useOrder(saveOnboardingAllEmploymentDetails, {
    ...repeatable,
    // The products open only after a successful save; a failure leaves the applicant on the screen
    // that sent it.
    onSuccess: () => navigation.navigate(ROUTE_ONBOARDING_PRODUCTS_SELECTION),
  })
  // The details go into the store before the request, so a failed save doesn't lose them. The
  // request is built from `work` itself and not from the store.
  const saveAllEmploymentData = (work: EmploymentData) => {
    dispatch(setEmploymentDetails(work))
    send(employmentRequestOf(work))
  }
  return { saveAllEmploymentData, waiting }
}

export function SelectEmploymentScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { efrDesignation } = useEfrCustomerDetails()
  // A known designation that matches a keyword preselects homemaker, whatever its letter case. The
  // empty string means no choice yet and disables the button.
  const [type, setType] = useState(HOUSE_WIFE_KEYWORDS.includes(efrDesignation.toUpperCase()) ? HOMEMAKER : '')
  const next = () => {
    // Choosing a different type makes the reducer drop the details entered before; confirming the
    // same type keeps them.
    dispatch(setEmploymentType(type))
    navigation.navigate(ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS)
  }
  return (
    <Page
      title={t('codes.oza.efrOnboarding.employmentInfo.workDetails')}
      progress={0.3}
      onBack={false}
      onExit={backToDashboard}
      heading={t('codes.oza.efrOnboarding.employmentInfo.typeTitle')}
      action={{ label: t('codes.oza.efrOnboarding.nextButtonLabel'), onPress: next, disabled: !type }}
    >
      <EmploymentTypeList employmentType={type} onSelected={setType} />
    </Page>
  )
}

/**
 * Shows the fields of the stored type, checks an employee's salary on submit and sends each type
 * of work its own way.
 */
export function EnterEmploymentDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { fireEfrAdjustEvent, fireMoengageEvent, setEfrEventParams } = useEfrAnalytics()
  const stored = useOnboardingEmploymentData()
  const { efrCompanyName, efrDesignation } = useEfrCustomerDetails()
  // A type without an entry yields no fields and empty texts instead of a crash.
  const {
    fields = [],
    heading = '',
    subTitle = '',
    loadEvent = '',
    nextButtonEvent = '',
    moengageEvent = '',
  } = employmentKinds[stored.employmentType] ?? {}
  // What the identity authority knows of an employee is shown, and can't be changed.
  const official = Object.entries({ companyName: efrCompanyName, designation: efrDesignation }).filter(
    ([, value]) => stored.employmentType === SALARIED && !isInvalidEidData(value),
  )
  // True just for employees with a usable value from the authority, since `official` is empty for
  // other types.
  const isFixed = (name: string) => official.some(([known]) => known === name)
  // The authority's values are spread last and so replace stored ones. The fixed fields are left
  // out of the second argument, as the applicant couldn't correct them.
  const form = useEmploymentDetailsForm(
    { ...stored, ...Object.fromEntries(official) },
    fields.filter((name) => !isFixed(name)),
  )
  // Holds the submitted details while the sheet asks whether an unusual salary is right;
  // `undefined` keeps the sheet closed.
  const [unusual, setUnusual] = useState<EmploymentData>()
  const { saveAllEmploymentData, waiting } = useSaveAllEmploymentData()
  const tadbeer = useAsk(checkTadbeerEligibility, checking)
  const salary = useAsk(validateCustomerSalary, checking)
  useOnOpen(() => fireEfrAdjustEvent(loadEvent))

  // The common way on after the checks, also used by the sheet's confirmation.
  const goOn = (work: EmploymentData, isTadbeer = false) => {
    setUnusual(undefined)
    // Written on every pass, so a `true` from an earlier attempt is reset once the salary is
    // raised.
    dispatch(setCustomerInfo({ isTadbeer }))
    // The salary parameter is set before the two events are fired.
    setEfrEventParams([{ key: ExtraEventParams.MONTHLY_SALARY, value: work.salary }])
    fireEfrAdjustEvent(nextButtonEvent)
    fireMoengageEvent(moengageEvent)
    // Only the self-employed have one more question, so their details are merely stored here and
    // sent from the industries screen.
    if (work.employmentType !== SELF_EMPLOYED) return saveAllEmploymentData(work)
    dispatch(setEmploymentDetails(work))
    navigation.navigate(ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES)
  }
  const submit = form.submit(async (work) => {
    // The salary checks are for employees; other types skip both.
    if (work.employmentType !== SALARIED) return goOn(work)
    // The form keeps the salary as text, hence `Number`. A salary equal to the limit isn't too low
    // and goes to the check below.
    if (Number(work.salary) < SALARY_LIMITS.least) {
      const isTadbeer = passesCheck(await tadbeer.send({ companyName: work.companyName }))
      // The exemption lets a salary below the limit through and marks it as transferred.
      if (isTadbeer) return goOn({ ...work, isSalaryTransferred: true }, true)
      // `undefined` is neither a pass nor a refusal, so the form stays as it is and gets no
      // message about the salary.
      if (isTadbeer === undefined) return
      return form.refuse(
        'salary',
        t('codes.oza.efrOnboarding.employmentInfo.salaryTooLow', { amount: aed(SALARY_LIMITS.least) }),
      )
    }
    // Reached only from the limit upwards. Here a refusal doesn't end the matter: it opens the
    // sheet, where the applicant can edit or confirm.
    const isUsual = passesCheck(await salary.send({ salary: work.salary, designation: work.designation }))
    // Three outcomes: `true` goes on, `false` asks for confirmation, and `undefined` does nothing.
    if (isUsual !== undefined) return isUsual ? goOn(work) : setUnusual(work)
  })

  return (
    <Page
      title={heading && t(heading)}
      progress={0.3}
      heading={subTitle && t(subTitle)}
      action={{
        label: t('codes.oza.efrOnboarding.nextButtonLabel'),
        onPress: submit,
        loading: waiting || tadbeer.waiting || salary.waiting,
      }}
    >
      {fields.map((name) => (
        <EmploymentField key={name} name={name} form={form} isFixed={isFixed(name)} />
      ))}
      <Sheet
        visible={Boolean(unusual)}
        onDismiss={() => setUnusual(undefined)}
        title={t('codes.oza.efrOnboarding.employmentInfo.unusualTitle')}
        text={t('codes.oza.efrOnboarding.employmentInfo.unusualText', {
          amount: aed(Number(form.values.salary)),
        })}
        secondary={{ label: t('lable.edit'), onPress: () => setUnusual(undefined) }}
        action={{
          label: t('codes.oza.efrOnboarding.documents.preview.confirm'),
          // Goes on with the details as submitted, without a second check. The guard is needed
          // because the state is undefined while the sheet is closed.
          onPress: () => unusual && goOn(unusual),
        }}
      />
    </Page>
  )
}

/**
 * Completes the details that the previous screen stored, and sends them all together.
 */
export function BusinessIndustriesScreen() {
  const { t } = useTranslation()
  const { setEfrEventParams } = useEfrAnalytics()
  const work = useOnboardingEmploymentData()
  // An empty stored list can mean "none" or "not asked yet", so it starts as unanswered. Once the
  // applicant answers, an empty list is a valid answer and enables the button.
  const [ticked, setTicked] = useState(work.businessIndustriesList.length ? work.businessIndustriesList : undefined)
  const { saveAllEmploymentData, waiting } = useSaveAllEmploymentData()
  // Analytics gets the codes in one text: two entries `a` and `b` give `a,b`, and no answer gives
  // an empty string.
  const change = (list?: string[]) => {
    setTicked(list)
    setEfrEventParams([{ key: ExtraEventParams.BUSINESS_TYPE, value: list?.join(',') ?? '' }])
  }
  // The button is disabled while `ticked` is undefined; the fallback to an empty list satisfies
  // the type.
  const next = () => saveAllEmploymentData({ ...work, businessIndustriesList: ticked ?? [] })
  return (
    <Page
      title={t('codes.oza.efrOnboarding.employmentInfo.workDetails')}
      progress={0.3}
      heading={t('codes.oza.efrOnboarding.employmentInfo.businessIndustriesTitle')}
      action={{
        label: t('codes.oza.efrOnboarding.nextButtonLabel'),
        onPress: next,
        disabled: !ticked,
        loading: waiting,
      }}
    >
      <BusinessIndustriesChecklist industries={HighRiskSelfEmployedIndustriesList} value={ticked} onChange={change} />
    </Page>
  )
}
