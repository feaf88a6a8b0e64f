/*
 * Welcomes a new applicant with three slides and leads on to the contact details. Whenever the
 * page gets focus, it ends earlier applications and sets the brand and the app type afresh, so
 * coming back to it starts over as well. The slides' texts depend on which of the two apps is
 * running.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, Text } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { ROUTE_CASA_ONBOARDING_CONTACT_INFO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { endApplications } from '@/core/session/endApplications'
import { showBrand } from '@/core/state/appActions'
import { isOzaApp } from '@/core/utils/segments'
import { Slides } from '@/features/applicant/Slides'
import { setAppType } from '../../customerRecord'
import { AccountPicture, AppPicture, SalaryPicture } from '../../pictures'
import { retailIn } from '../../product/productSelectionHelpers'
import { useStep } from '../../useStep'

/**
 * The order matters: the position picks the text keys, so the first picture goes with
 * `screen1Heading` and `screen1Desc`.
 */
const pictures = [AccountPicture, SalaryPicture, AppPicture]

function getCarousalData() {
  const texts = isOzaApp() ? 'codes.casa.carousal.oza' : 'codes.casa.carousal.velmora'
  // `as const` keeps the keys as literal types instead of widening them to `string`, so `t` can
  // check them. Position 2 gives `screen3Heading`, and in the Oza app that slide also has a tip.
  return pictures.map((Picture, at) => ({
    heading: `${texts}.screen${at + 1}Heading` as const,
    desc: `${texts}.screen${at + 1}Desc` as const,
    tip: isOzaApp() && at === 2 ? ('codes.casa.carousal.oza.screen3tip' as const) : undefined,
    Picture,
  }))
}

export default function CarousalScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [index, setIndex] = useState(0)
  const slides = getCarousalData()
  useStep('Welcome', 'Introduction', {
    adjustVelmoraEventName: 'Step_2_Introduction',
    gaEventName: 'CASA_Welcome_Introduction_PageLoaded',
  })
  // Runs on focus and not just on mount, because this page can stay mounted beneath the later
  // ones.
  useOnFocus(() => {
    // Keeps the wealth bundle: its products are chosen before the account is opened.
    endApplications('wealthBundle')
    // Follows the ending of earlier applications, so the default brand has the last word.
    dispatch(showBrand(retailIn(buildConfig.DEFAULT_USER_SEGMENT)))
    dispatch(setAppType(isOzaApp()))
  })

  return (
    <Page
      title={t('codes.casa.carousal.title')}
      footer={
        <Text variant="paragraph5" grey align="center">
          {t('codes.casa.carousal.needed')}
        </Text>
      }
      action={{
        label: t('codes.casa.carousal.start'),
        onPress: () => navigation.navigate(ROUTE_CASA_ONBOARDING_CONTACT_INFO),
      }}
    >
      <Slides
        index={index}
        onIndexChange={setIndex}
        slides={slides.map(({ heading, desc, tip, Picture }) => ({
          mark: <Picture />,
          title: t(heading),
          text: tip ? `${t(desc)}\n\n${t(tip)}` : t(desc),
        }))}
      />
    </Page>
  )
}
