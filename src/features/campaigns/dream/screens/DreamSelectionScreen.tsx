/*
 * Lets the customer pick one dream and enrol, or decline the campaign for good measure through a
 * confirming sheet. The list depends on the user segment, and the choice stays local until the
 * main button sends it. Enrolment ends on the success screen, while a refusal is written into the
 * eligibility state and ends on a message that leads to the dashboard. One state value decides
 * which of the two sheets is open.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Icon, Page, Sheet, Text, useUserSegment } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Confetti } from '@/core/components/motion/Confetti'
import { through, useRun } from '@/core/components/motion/runs'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { ChoiceRow } from '../../shared/ChoiceRow'
import { Drawing } from '../../shared/pictures'
import { NOT_INTERESTED } from '../constants'
import { type Dream, getDreamTypesData } from '../dreams'
import { dreamCampaignSubmitEnrolment, dreamCampaignUpdateNotInterested, fetchDreamCampaignEligibility } from '../state'

export default function DreamSelectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.dreamCampaign.enrolment.selection')
  const dispatch = useDispatch()
  const dreams = getDreamTypesData(t, useUserSegment().userSegments)
  // Undefined until a row is pressed, which keeps the main button disabled. The whole dream is
  // kept, but only its type is sent.
  const [chosen, setChosen] = useState<Dream>()
  // A single value for both sheets means that they can't be open together. Undefined means that
  // both are closed.
  const [sheet, setSheet] = useState<'info' | 'decline'>()
  const close = () => setSheet(undefined)
  const lost = { subHeading: text('lost') }

  const enrolment = useOrder(dreamCampaignSubmitEnrolment, {
    lost,
    // The second argument is the body that was sent. Looking the dream up from it, and not from
    // `chosen`, keeps the success screen right even if another row is pressed while the request is
    // under way.
    onSuccess: ({ grandDrawDate }, { dream }) => {
      // The fallback object lets the journey finish without a subtitle or picture if no dream in
      // the list has the submitted type.
      const { subtitle, successImage } = dreams.find(({ type }) => type === dream) ?? {}
      const shown = { selectedDreamSubTitle: subtitle, imageUrl: successImage }
      finishJourney(ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS, { ...shown, grandDrawDate, dream })
    },
  })
  const refusal = useOrder(dreamCampaignUpdateNotInterested, {
    lost,
    onSuccess: () => {
      // Puts the refusal into the eligibility read as if it had been fetched, so the store agrees
      // with what was just posted. The status check tests for this same value.
      dispatch(fetchDreamCampaignEligibility.success({ dream: NOT_INTERESTED }))
      showMessage(navigation, {
        variant: 'success',
        heading: text('declined'),
        btnText: t('global.backToDashBoard'),
        navTo: backToDashboard,
      })
    },
  })

  return (
    <Page
      title={t('codes.oza.dreamCampaign.enrolment.landing.title')}
      heading={text('heading')}
      intro={text('subHeading')}
      secondary={{ label: text('decline.open'), onPress: () => setSheet('decline') }}
      action={{
        label: text('bottomCta'),
        disabled: !chosen,
        loading: enrolment.waiting,
        // The check narrows the type for the compiler as well as guarding the press, since
        // `chosen` may be undefined.
        onPress: () => chosen && enrolment.send({ dream: chosen.type }),
      }}
    >
      <View role="radiogroup" aria-label={text('heading')} style={styles.dreams}>
        {dreams.map((dream) => (
          <DreamSelectionItem
            key={dream.key}
            dream={dream}
            selectedType={chosen?.type}
            onSelect={setChosen}
            onInfo={() => setSheet('info')}
          />
        ))}
      </View>
      <GotItInfoSheet
        showModel={sheet === 'info'}
        title={text('tour.title')}
        content={text('tour.text')}
        onDismiss={close}
      />
      <Sheet
        visible={sheet === 'decline'}
        onDismiss={close}
        title={text('decline.title')}
        text={text('decline.text')}
        secondary={{
          label: text('decline.confirm'),
          loading: refusal.waiting,
          // The sheet stays open with its button loading until the promise resolves. The button
          // for staying is disabled meanwhile, so the sheet's own buttons can't be used to back
          // out of a refusal already sent.
          onPress: () => refusal.send().then(close),
        }}
        action={{ label: text('decline.stay'), disabled: refusal.waiting, onPress: close }}
      />
    </Page>
  )
}

type ItemProps = { dream: Dream; selectedType?: string; onSelect: (dream: Dream) => void; onInfo: () => void }

/**
 * Draws one row of the radio group. The parent owns the selection and passes down the chosen type,
 * so a press reports the dream upwards and the row changes on the next render. The info icon
 * appears for dreams that have `info`.
 */
function DreamSelectionItem({ dream, selectedType, onSelect, onInfo }: ItemProps) {
  const { t } = useTranslation()
  const isChosen = dream.type === selectedType
  // The key doubles as a position in the stagger: key 0 starts at once, key 1 after 90 and key 3
  // after 270. It must therefore be a number, and unique, because the list also uses it as its
  // React key. The easing overshoots before it settles, so the picture pops in while it grows from
  // 0.4 to full size.
  const arrival = useRun(500, { delay: dream.key * 90, easing: Easing.out(Easing.back(2)) })
  return (
    <ChoiceRow
      isChosen={isChosen}
      onPress={() => onSelect(dream)}
      picture={
        <Animated.View style={{ transform: [{ scale: through(arrival, [0.4, 1]) }] }}>
          <Drawing uri={dream.image} width={84} height={84} />
          {isChosen && <Confetti />}
        </Animated.View>
      }
      beside={
        dream.info && (
          <Icon touchable size={20} aria-label={t('campaigns.about', { title: dream.subtitle })} onPress={onInfo}>
            <InfoIcon />
          </Icon>
        )
      }
    >
      <Text variant="caption2" grey>
        {dream.title}
      </Text>
      <Text variant="subtitle2">{dream.subtitle}</Text>
    </ChoiceRow>
  )
}

const styles = StyleSheet.create({ dreams: { gap: spacing.sm } })
