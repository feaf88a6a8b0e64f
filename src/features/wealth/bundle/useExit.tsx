import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Icon } from '@/core/components/icons/Icon'
import { CloseIcon } from '@/core/components/icons/drawings'
import { JourneyExitConfirmSheet } from '@/core/gates/JourneyExitConfirmSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import './texts'

/**
 * A page's close control, which asks in the words of `section` and then leads home; before sign-in, to the welcome.
 * On a page with no way back (`isOnlyWayOut`) the back key asks the same.
 */
export function useExit(section: 'initiateWealthJourney' | 'learnTheRisks', { isOnlyWayOut = false } = {}) {
  const { t } = useTranslation()
  const w = useTexts(`codes.wealthOnboarding.bundlePreposition.${section}`)
  const [isAsking, setIsAsking] = useState(false)
  const ask = () => setIsAsking(true)
  useBackKey(isOnlyWayOut ? ask : undefined)
  return {
    onBack: isOnlyWayOut ? (false as const) : undefined,
    headerRight: (
      <>
        <HeaderButton label={t('kit.close')} onPress={ask}>
          <Icon themeVariant="text">
            <CloseIcon />
          </Icon>
        </HeaderButton>
        <JourneyExitConfirmSheet
          visible={isAsking}
          title={w('closePopupTitle')}
          message={w('closePopupDesc')}
          onClose={() => setIsAsking(false)}
          onConfirm={() => backToDashboard()}
        />
      </>
    ),
  }
}
