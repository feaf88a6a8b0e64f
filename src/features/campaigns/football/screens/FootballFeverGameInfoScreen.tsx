/*
 * Explains the campaign and leads on to a game or to a way of earning one. The configuration
 * decides between a skeleton, an error with retry, a notice of restriction and the full content.
 * Its first pending transaction, if there is one, is handed to the play screen together with the
 * rules. The isOzaPim parameter switches prizes, terms and some of the texts to the teenagers'
 * version.
 */
import { useTranslation } from 'react-i18next'
import { ErrorState, InfoMessageRow, ListRow, Page, Section, SkeletonRows, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { openMoneyTransfer, useMaySendMoney } from '@/core/journey/openMoneyTransfer'
import { ROUTE_FOOTBALL_FEVER_GAME_INFO, ROUTE_FOOTBALL_FEVER_PLAY_GAME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { TermsLine } from '../../shared/TermsLine'
import { Drawing } from '../../shared/pictures'
import { footballFeverConstants, pimFootballFeverConstants } from '../constants'
import { useFootballPictures } from '../pictures'
import { useFootBallbackTranslation, useFootBallConfiguration } from '../useFootBallConfiguration'

export default function FootballFeverGameInfoScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_FOOTBALL_FEVER_GAME_INFO>) {
  // The parameter is optional, and without it the customer counts as an adult.
  const { isOzaPim = false } = route.params
  const { t } = useTranslation()
  const text = useTexts('codes.oza.footballFever.landing')
  const teenText = useFootBallbackTranslation()
  const pictures = useFootballPictures()
  const maySend = useMaySendMoney()
  const campaign = useFootBallConfiguration()
  const { minThreshold, maxThreshold, noOfTries, amountThreshold, validityDays, pendingTransactions } = campaign
  const { getPrizeDetails, FOOTBALL_FEVER_TNC_URL } = isOzaPim ? pimFootballFeverConstants : footballFeverConstants
  // Each pending transaction stands for one game, and the first is played next. The list has to be
  // an array even during loading, because it's unpacked before any check.
  const [attempt] = pendingTransactions
  // While this is false, the page has neither a button nor prizes, so no game can start with
  // incomplete rules.
  const isReady = !campaign.loading && !campaign.error && !campaign.isFootBallRestricted
  const amount = getCurrencyFormattedString(amountThreshold, 'AED')

  const play = {
    label: text('play'),
    // The rules travel as parameters, so the play screen doesn't load the configuration itself.
    // The reference ties the misses and the prize to this transaction.
    onPress: () =>
      navigation.navigate(ROUTE_FOOTBALL_FEVER_PLAY_GAME, {
        ...{ isOzaPim, minThreshold, maxThreshold, noOfTries, amountThreshold, validityDays },
        transactionRefNo: attempt?.transactionRefNo,
      }),
  }
  // Used when no game is waiting. Teenagers, and customers who may not send money, only get a
  // button that goes back.
  const earn =
    isOzaPim || !maySend
      ? { label: t('common.gotIt'), onPress: () => navigation.goBack() }
      : { label: text('send'), onPress: () => openMoneyTransfer(navigation.navigate) }

  // The count of games comes from the whole list, so three pending transactions are announced as
  // three games although the button starts one.
  return (
    <Page
      title={text('header')}
      picture={<Drawing uri={pictures.entry} height={140} />}
      heading={text('title')}
      action={isReady && (attempt ? play : earn)}
    >
      {campaign.isFootBallRestricted && <InfoMessageRow infoMessage={text('restricted')} />}
      {campaign.loading ? (
        <SkeletonRows />
      ) : (
        campaign.error && <ErrorState onRetry={campaign.fetchGameConfigAndEligibity} />
      )}
      {isReady && (
        <>
          <Text grey heighted>
            {isOzaPim ? teenText('footballFever.landing.how', { amount }) : text('how', { amount })}
          </Text>
          <InfoMessageRow
            textVariant="subtitle3"
            infoMessage={attempt ? text('games', { count: pendingTransactions.length }) : text('noGames')}
          />
          <Section title={text('prizesTitle')}>
            {getPrizeDetails(isOzaPim ? teenText : t).map(({ id, type, text: prize }) => (
              <ListRow key={id} left={<Drawing uri={pictures.giftOf(type)} width={40} height={40} />} title={prize} />
            ))}
          </Section>
          <TermsLine before={text('tnc.part1')} link={text('tnc.part2')} url={FOOTBALL_FEVER_TNC_URL} />
        </>
      )}
    </Page>
  )
}
