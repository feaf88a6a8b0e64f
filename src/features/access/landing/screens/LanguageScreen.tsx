import { useIsFocused } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { LanguageSelection } from '@/core/components/sheets/LanguageSelection'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Intro } from '@/core/components/titles/Intro'
import { ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { selectLanguage } from '@/core/state/appActions'
import { GroundPage } from '../../shared/GroundPage'
import { PreLoginHeader } from '../components/PreLoginHeader'

/** Welcomes the customer and asks for the language. */
export default function LanguageScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const goOn = () => navigation.replace(ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN)
  return (
    <>
      <GroundPage header={<PreLoginHeader />}>
        <Spacer size="xxl" />
        <Intro text={t('prelaunch.intro')} />
      </GroundPage>
      <LanguageSelection
        visible={isFocused}
        onDismiss={goOn}
        onSave={({ code }) => {
          dispatch(selectLanguage(code))
          goOn()
        }}
      />
    </>
  )
}
