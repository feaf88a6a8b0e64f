import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { CheckField, ErrorState, Icon, LogoLoader, Page, Sheet, Text } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Points } from '@/core/components/lists/Points'
import { spacing } from '@/core/components/spacing/Spacer'
import { buildConfig } from '@/core/config/buildConfig'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useOrder } from '@/core/state/useOrder'
import { ChoiceRow } from '../../shared/ChoiceRow'
import { TermsLine } from '../../shared/TermsLine'
import { Drawing } from '../../shared/pictures'
import { type BirthdayContent, getGiftSvgIcon, type Gift, useGetBirthdayContent } from '../content'
import { birthdaySubmitDraw } from '../state'
import { useBirthdayProgram } from '../useBirthdayProgram'

/** The lucky draw: one gift to choose, and the terms to accept. */
export default function FinalSurpriseScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { cmsId, drawDate } = useBirthdayProgram().record ?? {}
  const { loadGql, errorGql, responseGql: content, retry } = useGetBirthdayContent(cmsId)
  const [gift, setGift] = useState<Gift>()
  const [isAccepted, setIsAccepted] = useState(false)
  const [showsTerms, setShowsTerms] = useState(false)
  const [hasShownError, setHasShownError] = useState(false)

  useOnFocus(() => {
    if (!errorGql || hasShownError) return
    setHasShownError(true)
    navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN, { onPress: retry })
  }, errorGql)

  const { send, waiting } = useOrder(birthdaySubmitDraw, {
    lost: { subHeading: t('codes.oza.birthdayProgram.lostDraw') },
    onSuccess: (_, { selectedOffer }) =>
      finishJourney(ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN, {
        gift: content?.VOUCHER.find(({ key }) => key === selectedOffer)?.name,
        drawDate,
      }),
    onError: ({ errorCode }) => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN, { errorCode }),
  })

  if (!content) return <Page>{loadGql ? <LogoLoader /> : <ErrorState onRetry={retry} />}</Page>
  return (
    <Page
      title={content.heading}
      onBack={false}
      exitText={t('codes.oza.birthdayProgram.finalScreen.leaving')}
      heading={content.title}
      footer={
        <CheckField
          label={t('codes.oza.birthdayProgram.finalScreen.tnc')}
          value={isAccepted}
          onChange={setIsAccepted}
        />
      }
      action={{
        label: content.ctaText,
        disabled: !gift || !isAccepted,
        loading: waiting,
        onPress: () => gift && send({ selectedOffer: gift.key }),
      }}
    >
      <View style={styles.intro}>
        <Text wrap grey heighted>
          {content.subHeading}
        </Text>
        <Icon
          touchable
          aria-label={t('codes.oza.birthdayProgram.surpriseInfo.header')}
          onPress={() => setShowsTerms(true)}
        >
          <InfoIcon />
        </Icon>
      </View>
      <LuckyDrawOptionList label={content.title} gifts={content.VOUCHER} chosen={gift} onChoose={setGift} />
      <SurpriseInfoSheet terms={content.TNC} visible={showsTerms} onDismiss={() => setShowsTerms(false)} />
    </Page>
  )
}

type ListProps = { label: string; gifts: Gift[]; chosen?: Gift; onChoose: (gift: Gift) => void }

const LuckyDrawOptionList = ({ label, gifts, chosen, onChoose }: ListProps) => (
  <View role="radiogroup" aria-label={label} style={styles.gifts}>
    {gifts.map((gift) => (
      <ChoiceRow
        key={gift.key}
        picture={<Drawing uri={getGiftSvgIcon(gift.icon)} width={52} height={52} />}
        isChosen={gift.key === chosen?.key}
        onPress={() => onChoose(gift)}
      >
        <Text variant="subtitle3">{gift.name}</Text>
      </ChoiceRow>
    ))}
  </View>
)

type SheetProps = { terms: BirthdayContent['TNC']; visible: boolean; onDismiss: () => void }

function SurpriseInfoSheet({ terms, visible, onDismiss }: SheetProps) {
  const text = useTexts('codes.oza.birthdayProgram.surpriseInfo')
  return (
    <Sheet
      visible={visible}
      onDismiss={onDismiss}
      title={text('header')}
      action={{ label: text('button'), onPress: onDismiss }}
    >
      <Points lines={terms.map(({ desc }) => desc)} />
      <TermsLine before={text('footer')} link={text('link')} url={`${buildConfig.OZA_SITE_URL}bday`} />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  intro: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  gifts: { gap: spacing.sm },
})
