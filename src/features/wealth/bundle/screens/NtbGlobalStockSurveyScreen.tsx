import { WEALTH_BUNDLE_PRODUCT } from '@/features/casa/onboarding/wealthBundle/products'
import { SaxoSurvey } from '../../investments/components/SaxoSurvey'
import { useBundleStep } from '../useBundleStep'

export default function NtbGlobalStockSurveyScreen() {
  const { send, waiting } = useBundleStep(WEALTH_BUNDLE_PRODUCT.GLOBAL_TRADING)
  return <SaxoSurvey onSubmit={(answers) => send({ answers })} waiting={waiting} />
}
