import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ListRow, Page, rules, Section, useForm, YesNoField } from '@/core/components'
import {
  BanknoteIcon,
  BriefcaseIcon,
  ChartIcon,
  GlobeIcon,
  MoreIcon,
  PiggyBankIcon,
  TransferIcon,
} from '@/core/components/icons/drawings'
import { ChoicePageField } from '@/core/lists/ChoicePage'
import {
  ROUTE_CASA_ONBOARDING_DELIVERY_DETAILS,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST,
  ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { ChoiceIcon } from '@/features/applicant/ChoiceIcon'
import {
  customerMoreInfoSelector,
  setCustomerBranchDetails,
  setIsExpectingFundsOutsideUae,
  setIsTaxableOutSideUae,
  setPurposeOfAccountOpening,
  setSourceOfFunds,
} from '../../customerRecord'
import { employmentInfoSelector } from '../../employment/state'
import { useCasaCommonSave, useStep } from '../../useStep'
import { clearInwardRemitance, clearTaxInfo, fatcaCrsTaxInfoSelector } from '../state'
import {
  branchOf,
  getAdjustSelectionEvent,
  getGASelectionEvent,
  getInitStateOfSelection,
  getListData,
  getOnlyCountriesFromTaxInfo,
  getTaxDataToSave,
  SelectionContainerType,
} from '../taxDetails'

const purposeDrawings: Record<string, typeof MoreIcon> = {
  SALARY_TRANSFER: BriefcaseIcon,
  SAVINGS: PiggyBankIcon,
  INVESTMENT: ChartIcon,
  LOAN_REPAYMENT: BanknoteIcon,
  TRANSACTIONAL: TransferIcon,
}
const iconOf = (type: SelectionContainerType, key: string) =>
  type === SelectionContainerType.PURPOSE_OF_ACCOUNT_OPENING && (
    <ChoiceIcon drawing={purposeDrawings[key] ?? MoreIcon} />
  )

export default function TaxDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const record = useAppSelector(customerMoreInfoSelector)
  const taxInfo = useAppSelector(fatcaCrsTaxInfoSelector)
  const { businessType, isSalaryTransferred, isGoldEligible: gold } = useAppSelector(employmentInfoSelector)
  const step = useStep('MoreDetails', 'TaxDetails', {
    adjustEventName: 'ZTax_details_is_loaded',
    gaEventName: 'CASA_MoreInfo_TaxDetails_PageLoaded',
  })
  const { saveInfo, waiting } = useCasaCommonSave(step, () =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_DELIVERY_DETAILS),
  )

  const questions = {
    taxResident: {
      countries: getOnlyCountriesFromTaxInfo(taxInfo.taxResident),
      answer: record.isTaxableOutSideUae,
      setAnswer: setIsTaxableOutSideUae,
      clear: clearTaxInfo,
      routes: { add: ROUTE_CASA_ONBOARDING_TAX_RESIDENT, list: ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST },
    },
    inwardRemittance: {
      countries: taxInfo.inwardRemittance.remittanceCountryList,
      answer: record.isExpectingFundsOutsideUae,
      setAnswer: setIsExpectingFundsOutsideUae,
      clear: clearInwardRemitance,
      routes: { add: ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE, list: ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST },
    },
  } as const
  type Question = keyof typeof questions

  const unanswered = (name: Question) => () => {
    const { answer, countries } = questions[name]
    if (answer === '') return t('kit.required')
    return answer && !countries.length && t('codes.casa.onboarding.fatcsTaxCrsInfo.addCountry')
  }
  const saved = {
    branch: record.branch.sourceBranchId,
    source: record.sourceOfFunds,
    purpose: record.purposeOfAccountOpening,
  }
  const required = rules.required()
  const form = useForm(
    // These two answers are stored in the application. The form only validates them.
    {
      taxResident: null,
      inwardRemittance: null,
      ...getInitStateOfSelection(t, businessType, isSalaryTransferred, saved),
    },
    {
      taxResident: unanswered('taxResident'),
      inwardRemittance: unanswered('inwardRemittance'),
      PREFERRED_BRANCH: required,
      SOURCE_OF_FUNDS: required,
      PURPOSE_OF_ACCOUNT_OPENING: required,
    },
    { keeps: businessType },
  )

  const openList = (type: SelectionContainerType) => {
    step.logAnalyticEvents({
      gaEventName: getGASelectionEvent(type),
      adjustVelmoraEventName: getAdjustSelectionEvent(type, gold),
    })
    navigation.navigate(ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE, {
      title: t(`codes.casa.onboarding.fatcsTaxCrsInfo.${type}`),
      data: getListData(t, businessType, type).map((entry) => ({ ...entry, icon: iconOf(type, entry.key) })),
      dataType: type,
      searchRequired: type === SelectionContainerType.PREFERRED_BRANCH,
      onItemTypeSelected: (entry) => form.set(type, entry),
    })
  }

  const next = form.submit((chosen) => {
    step.logAnalyticEvents({
      gaEventName: 'CASA_MoreInfo_TaxDetails_Next',
      adjustEventName: 'ZTax_details_is_completed',
      adjustVelmoraEventName: gold ? 'Step_38_Gold_Confirm_Tax_Details' : 'Step_17_Verify_Tax_Details',
    })
    dispatch(setCustomerBranchDetails(branchOf(chosen)))
    dispatch(setSourceOfFunds(chosen.SOURCE_OF_FUNDS?.key ?? ''))
    if (gold) dispatch(setPurposeOfAccountOpening(chosen.PURPOSE_OF_ACCOUNT_OPENING?.key ?? ''))
    saveInfo(getTaxDataToSave(taxInfo, record.countryOfBirth, chosen))
  })

  const question = (name: Question) => {
    const { countries, answer, setAnswer, clear, routes } = questions[name]
    const open = () => navigation.navigate(countries.length ? routes.list : routes.add)
    const change = (isYes: boolean) => {
      dispatch(setAnswer(isYes))
      if (isYes) open()
      else dispatch(clear())
    }
    return (
      <View>
        <YesNoField
          label={t(`codes.casa.onboarding.${name}.question`)}
          {...form.choice(name)}
          value={answer}
          onChange={change}
        />
        {countries.length > 0 && (
          <ListRow icon={<GlobeIcon />} title={countries.map(({ title }) => title).join(' · ')} onPress={open} />
        )}
      </View>
    )
  }

  return (
    <Page
      title={t('codes.casa.onboarding.fatcsTaxCrsInfo.heading')}
      progress={0.62}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next, loading: waiting }}
    >
      {question('taxResident')}
      {question('inwardRemittance')}
      <Section title={t('codes.casa.onboarding.fatcsTaxCrsInfo.aboutAccount')}>
        {Object.values(SelectionContainerType).map((type) => {
          const { ref, value, error } = form.choice(type)
          return (
            <ChoicePageField
              key={type}
              ref={ref}
              error={error}
              label={t(`codes.casa.onboarding.fatcsTaxCrsInfo.${type}`)}
              value={value?.title}
              onPress={() => openList(type)}
            />
          )
        })}
      </Section>
    </Page>
  )
}
