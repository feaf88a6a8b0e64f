import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Button, Loaded, Page, RadioField } from '@/core/components'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import {
  ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE,
  ROUTE_ONBOARDING_SELECT_TAX_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useEfrCustomerDetails } from '../../faceCheck/state'
import { repeatable } from '../../shared/handleEFRError'
import { Benefits } from '../components/Benefits'
import { DEFAULT_SALARY, getEmploymentStatus } from '../onboardingEmploymentHelpers'
import { getBenefitsToRender, getProductVariant } from '../productBenefits'
import {
  getEligibleProductDetails,
  saveOnboardingProductDetails,
  setCustomerInfo,
  useOnboardingEmploymentData,
} from '../state'

const HIGHLIGHTS = 3

export default function OnboardingProductSelectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { setEfrEventParams } = useEfrAnalytics()
  const { employmentType, salary } = useOnboardingEmploymentData()
  const { efrDesignation } = useEfrCustomerDetails()
  const [wanted, setWanted] = useKept(CUSTOMER, 'product', '')
  const report = (code: string) =>
    setEfrEventParams([{ key: ExtraEventParams.PRODUCT_VARIANT, value: getProductVariant(code) }])
  const choose = (code: string) => {
    setWanted(code)
    report(code)
  }
  // The preselected product isn't stored: after a change of job the bank may offer another one first.
  const chosenOf = (codes?: string[] | null) => (codes?.includes(wanted) ? wanted : (codes?.[0] ?? ''))
  const job = {
    employmentStatus: getEmploymentStatus(employmentType),
    salary: salary || DEFAULT_SALARY,
    designation: efrDesignation,
  }
  const products = useRead(getEligibleProductDetails, job, { onSuccess: (codes) => report(chosenOf(codes)) })
  const chosen = chosenOf(products.response)
  const { send, waiting } = useOrder(saveOnboardingProductDetails, {
    ...repeatable,
    onSuccess: (_, choice) => {
      dispatch(setCustomerInfo(choice))
      navigation.navigate(ROUTE_ONBOARDING_SELECT_TAX_DETAILS)
    },
  })
  const optionOf = (value: string) => {
    const { heading, title } = getBenefitsToRender(t, value, employmentType)
    return { value, label: heading, text: title }
  }
  const moreDetails = getBenefitsToRender(t, chosen, employmentType)
  return (
    <Page
      title={t('codes.oza.efrOnboarding.productSelection.header')}
      progress={0.5}
      heading={t('codes.oza.efrOnboarding.productSelection.heading')}
      action={
        Boolean(chosen) && {
          label: t('codes.oza.efrOnboarding.productSelection.choose', { name: moreDetails.heading }),
          onPress: () => send({ selectedProdCode: chosen }),
          loading: waiting,
        }
      }
    >
      <Loaded
        state={products}
        empty={{
          title: t('codes.oza.efrOnboarding.productSelection.none'),
          action: { label: t('common.tryAgain'), onPress: products.retry },
        }}
      >
        {(codes) => (
          <>
            <RadioField options={codes.map(optionOf)} value={chosen} onChange={choose} />
            <Benefits details={moreDetails.details.slice(0, HIGHLIGHTS)} />
            {moreDetails.details.length > HIGHLIGHTS && (
              <Button
                link
                onPress={() => navigation.navigate(ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE, { moreDetails })}
              >
                {t('codes.oza.efrOnboarding.productSelection.more')}
              </Button>
            )}
          </>
        )}
      </Loaded>
    </Page>
  )
}
