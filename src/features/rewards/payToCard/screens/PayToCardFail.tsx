import { NotRedeemed } from '../../components/results'
import '../../texts'
import { text } from '../cashOf'

const PayToCardFail = () => (
  <NotRedeemed
    canRetry
    title={text('fail.title')}
    text={text('fail.subTitle')}
    button={text('fail.backToRewardsBtn')}
  />
)

export default PayToCardFail
