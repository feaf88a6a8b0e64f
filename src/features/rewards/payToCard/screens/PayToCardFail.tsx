import { textsIn } from '@/core/i18n/texts'
import { NotRedeemed } from '../../shared/results'

const text = textsIn('productRewards.payToCard')

const PayToCardFail = () => (
  <NotRedeemed
    canRetry
    title={text('fail.title')}
    text={text('fail.subTitle')}
    button={text('fail.backToRewardsBtn')}
  />
)

export default PayToCardFail
