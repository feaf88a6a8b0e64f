import { NotRedeemed } from '../../shared/results'
import '../../texts'
import { text } from '../payToCardTexts'

const PayToCardFail = () => (
  <NotRedeemed
    canRetry
    title={text('fail.title')}
    text={text('fail.subTitle')}
    button={text('fail.backToRewardsBtn')}
  />
)

export default PayToCardFail
