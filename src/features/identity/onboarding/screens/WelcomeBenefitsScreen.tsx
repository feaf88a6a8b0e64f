/*
 * Opens the onboarding with a row of benefit slides. Mounting it ends applications in progress and
 * selects the retail theme; after that the slide index is its only state. The main button starts
 * the contact details from any slide, and the header link changes its meaning on the last one.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button, Page } from '@/core/components'
import { FaceIllustration } from '@/core/components/messages/illustrations'
import { ROUTE_ONBOARDING_CONTACT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { endApplications } from '@/core/session/endApplications'
import { isOzaApp } from '@/core/utils/segments'
import { Slides } from '@/features/applicant/Slides'
import { AccountPicture, AppPicture, SalaryPicture } from '@/features/casa/onboarding/pictures'
import { retailIn } from '@/features/casa/onboarding/product/productSelectionHelpers'
import { THEMES } from '@/themes/segments'
import { useAppTheme } from '@/themes/useAppTheme'

/**
 * The order sets the texts too: the picture at position 0 gets the texts of `screen1`, so a fifth
 * picture would need texts for `screen5`.
 */
const pictures = [AppPicture, SalaryPicture, AccountPicture, FaceIllustration]

export default function WelcomeBenefitsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { select } = useAppTheme()
  const [index, setIndex] = useState(0)
  useOnMount(() => {
    endApplications()
    select(retailIn(isOzaApp() ? THEMES.OZA : THEMES.CONVENTIONAL))
  })
  // Replaces this screen instead of stacking on it, so going back from the contact details doesn't
  // return to the slides.
  const start = () => navigation.replace(ROUTE_ONBOARDING_CONTACT_DETAILS)
  const isLast = index === pictures.length - 1
  // Before the last slide the link skips ahead to the contact details; on the last one, index 3 of
  // four, it cancels and goes back.
  const link = t(isLast ? 'common.cancel' : 'common.skip')
  const slides = pictures.map((Picture, at) => ({
    mark: <Picture />,
    title: t(`codes.oza.efrOnboarding.welcomeBenefits.oza.screen${at + 1}Heading`),
    text: t(`codes.oza.efrOnboarding.welcomeBenefits.oza.screen${at + 1}Desc`),
  }))
  return (
    <Page
      title={t('codes.oza.efrOnboarding.welcomeBenefits.header')}
      headerRight={
        <Button link analyticsId={link} onPress={isLast ? () => navigation.goBack() : start}>
          {link}
        </Button>
      }
      action={{ label: t('codes.oza.efrOnboarding.welcomeBenefits.bottomCta'), onPress: start }}
    >
      <Slides slides={slides} index={index} onIndexChange={setIndex} />
    </Page>
  )
}
