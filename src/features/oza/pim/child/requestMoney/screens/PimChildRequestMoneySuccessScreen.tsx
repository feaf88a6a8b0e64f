import { useTexts } from '@/core/i18n/useTexts'
import { ChildResult } from '../../components/ChildResult'
import { FLIGH_HIGH_SUCCESS_ANIMATION_URL } from '../../pictures'

export default function PimChildRequestMoneySuccessScreen() {
  const text = useTexts('codes.oza.pim.child.requestMoney.success')
  return (
    <ChildResult
      animationUrl={FLIGH_HIGH_SUCCESS_ANIMATION_URL}
      title={text('heading')}
      text={text('subHeading')}
      homeLabel={text('primaryButton')}
    />
  )
}
