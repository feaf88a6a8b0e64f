import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { STAMP } from '@/core/utils/pictureUrl'
import { Slides } from '@/features/applicant/Slides'
import { clearCustomerDataFromEfr } from '@/features/identity/faceCheck/state'
import { CHILD_PICTURES } from '../pictures'
import { clearAllEtbOnboardingData } from '../state'

const OzaPimWelcome = (text: TextsOf<'codes.oza.pim.etbChildOnboarding.welcome'>) =>
  ['two-mobiles-coin', 'kids-group', 'person-mobiles'].map((name, at) => ({
    mark: <SegmentPicture path={`${CHILD_PICTURES}/welcomeBenefits/{segment}/${name}.svg${STAMP}`} />,
    title: text(`steps.step${at + 1}.header`),
    text: text(`steps.step${at + 1}.subHeader`),
  }))

/** Every application starts here, so this screen clears the data of earlier ones. */
export default function ChildOnboardingWelcomeScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.welcome')
  const dispatch = useDispatch()
  const [index, setIndex] = useState(0)
  useOnFocus(() => {
    dispatch(clearAllEtbOnboardingData())
    dispatch(clearCustomerDataFromEfr())
  })
  return (
    <Page
      title={text('header')}
      progress={0.1}
      action={{ label: text('button'), onPress: () => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS) }}
    >
      <Slides slides={OzaPimWelcome(text)} index={index} onIndexChange={setIndex} />
    </Page>
  )
}
