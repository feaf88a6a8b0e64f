import { SaxoSurvey } from '../../investments/components/SaxoSurvey'
import { GLOBAL_TRADING } from '../productCodes'
import '../texts'
import { useBundleStep } from '../useBundleStep'

export default function NtbGlobalStockSurveyScreen() {
  const { send, waiting } = useBundleStep(GLOBAL_TRADING)
  return <SaxoSurvey onSubmit={(answers) => send({ answers })} waiting={waiting} />
}
