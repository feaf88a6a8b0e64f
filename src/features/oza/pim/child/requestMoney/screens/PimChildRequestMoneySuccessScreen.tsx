import { ChildResult } from '../../components/ChildResult'
import { FLIGH_HIGH_SUCCESS_ANIMATION_URL } from '../../pictures'
import { useChildText } from '../../useChildText'

export default function PimChildRequestMoneySuccessScreen() {
  const text = useChildText('requestMoney.success')
  return (
    <ChildResult
      animationUrl={FLIGH_HIGH_SUCCESS_ANIMATION_URL}
      title={text('heading')}
      text={text('subHeading')}
      homeLabel={text('primaryButton')}
    />
  )
}
