/*
 * Holds the landing, reason and success steps for ending a goal, together with the hook that sends
 * the order. The action type in the route parameters selects texts and pictures and decides the
 * path. A goal being completed is ended straight from the landing step, while closing goes on to
 * the reason step, which asks for a reason and consent. Both paths send the same order, and its
 * success passes the type on to the last step.
 */
import { useState } from 'react'
import { Loaded, Page, SkeletonBlock, Text } from '@/core/components'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING,
  ROUTE_PIMCHILD_COMPLETE_GOAL_REASON,
  ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useOrder } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { Drawing } from '@/features/campaigns/shared/pictures'
import { ozaPage } from '@/features/campaigns/shared/sites'
import { ChildResult } from '../components/ChildResult'
import { NoteField } from '../components/NoteField'
import { showChildError } from '../errors'
import {
  BOW_SUCCESS_ANIMATION_URL,
  GOAL_COMPLETED_IMAGE,
  ROCKET_SUCCESS_ANIMATION_URL,
  RUNNING_TO_SUMMIT_IMAGE,
} from '../pictures'
import { pimChildCompleteGoal } from '../state'
import { useChildText } from '../useChildText'
import { usePimChildAccountDetails } from '../usePimChildAccountDetails'
import { GOAL_ACCOUNT_ACTIONS, type GoalAction } from './goalActions'
import { useLostGoalOrder } from './useLostGoalOrder'

/**
 * COMPLETE_GOAL is the one action that counts as completing; whatever else arrives is handled as
 * closing.
 */
const isCompleting = (type: GoalAction) => type === GOAL_ACCOUNT_ACTIONS.COMPLETE_GOAL
/**
 * Forms the last part of a text section, so COMPLETE_GOAL on the landing step reads
 * goals.complete.landing.complete and CLOSE_GOAL reads goals.complete.landing.close.
 */
const suffixOf = (type: GoalAction) => (isCompleting(type) ? 'complete' : 'close')

/** Ends a goal; what was saved goes to the child's own account, so that has to be known. */
function usePimChildCompleteGoal(type: GoalAction, wispSaverAccountNumber: string) {
  // In the order, accountNumber is the child's primary account, while wispSaverAccountNumber is
  // the goal being ended. The two must not be swapped.
  const { primaryAccountNo: accountNumber } = usePimChildAccountDetails()
  const { send, waiting } = useOrder(pimChildCompleteGoal, {
    onSuccess: () => finishJourney(ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS, { type }),
    // GENERIC_ERROR has no text section of its own, so a failure here shows the generic error
    // texts.
    onError: () => showChildError('GENERIC_ERROR'),
    lost: useLostGoalOrder(),
  })
  // False while the primary account number is missing or empty. The trigger below does not check
  // this itself, so the buttons that call it must be disabled until it turns true.
  return {
    isReady: !!accountNumber,
    loading: waiting,
    // Completing calls this without an argument and sends an empty reason, while closing passes
    // the text the child typed.
    triggerCompleteGoalRequest: (reasonCode = '') => send({ accountNumber, reasonCode, wispSaverAccountNumber }),
  }
}

/**
 * Shows the primary account on the steps that send the order. The fetch that useOnOpen is given
 * also serves as the retry after an error.
 */
function PrimaryAccount() {
  const text = useChildText('myAccount')
  const { primaryAccountDetails: response, loading, error, fetchAccountDetails } = usePimChildAccountDetails()
  useOnOpen(fetchAccountDetails)
  return (
    <Loaded state={{ response, loading, error }} onRetry={fetchAccountDetails} skeleton={<SkeletonBlock />}>
      {({ accountNo, availableBalance, currency }) => (
        <AccountSlab
          itemTitle={text('title')}
          accountNumber={accountNo}
          balance={availableBalance}
          currency={currency}
        />
      )}
    </Loaded>
  )
}

/**
 * The buttons change roles with the type. When completing, the main button sends the order. When
 * closing, the main button goes back and keeps the goal, and the secondary one carries on to the
 * reason step.
 */
export function PimChildCompleteGoalScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING>) {
  const { type, goalDetails } = route.params
  const text = useChildText(`goals.complete.landing.${suffixOf(type)}`)
  const { isReady, loading, triggerCompleteGoalRequest } = usePimChildCompleteGoal(type, goalDetails.accountNumber)
  // Shared by both branches below, so the title, picture, heading and intro are built once and
  // only the actions differ.
  const page = {
    title: text('title'),
    picture: <Drawing uri={isCompleting(type) ? GOAL_COMPLETED_IMAGE : RUNNING_TO_SUMMIT_IMAGE} height={180} />,
    heading: text('heading'),
    intro: text('message', { amount: aed(goalDetails.availableBalance) }),
  }
  // The arrow function around the trigger matters: passed directly as onPress, the trigger could
  // take the press event as its reason code.
  if (isCompleting(type))
    return (
      <Page
        {...page}
        action={{ label: text('primaryCta'), onPress: () => triggerCompleteGoalRequest(), disabled: !isReady, loading }}
      >
        <PrimaryAccount />
      </Page>
    )

  // Of the goal, only the account number travels on, because that is all the reason step needs for
  // the order.
  const close = () =>
    navigation.navigate(ROUTE_PIMCHILD_COMPLETE_GOAL_REASON, { type, goalAccountNo: goalDetails.accountNumber })
  return (
    <Page
      {...page}
      action={{ label: text('primaryCta'), onPress: () => navigation.goBack() }}
      secondary={{ label: text('secondaryCta'), onPress: close }}
    />
  )
}

/**
 * Gathers the reason and consent that closing needs, then sends the order through the same hook as
 * the landing step.
 */
export function PimChildCloseGoalReasonScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_GOAL_REASON>) {
  const text = useChildText('goals.complete.reason')
  const { isReady, loading, triggerCompleteGoalRequest } = usePimChildCompleteGoal(
    route.params.type,
    route.params.goalAccountNo,
  )
  const [reason, setReason] = useState('')
  // Consent starts as given. Withdrawing it disables the button until it is given again.
  const [isAgreed, setIsAgreed] = useState(true)
  return (
    <Page
      title={text('title')}
      heading={text('heading')}
      footer={
        <ConsentLine
          value={isAgreed}
          onChange={setIsAgreed}
          text={`${text('tnc.part1')} <terms>${text('tnc.part2')}</terms> ${text('tnc.part3')}`}
          links={{ terms: ozaPage('account-terms.pdf') }}
        />
      }
      action={{
        label: text('bottomCta'),
        // Trimmed here just as in the disabled check, so a reason of spaces alone counts as empty
        // and " New plan " is sent as "New plan".
        onPress: () => triggerCompleteGoalRequest(reason.trim()),
        disabled: !isReady || !isAgreed || !reason.trim(),
        loading,
      }}
    >
      <NoteField
        label={text('placeholder')}
        value={reason}
        onChangeText={setReason}
        tipOf={(left) => `${text('charsLeft')} ${left}`}
      />
      <Text>{text('message')}</Text>
      <PrimaryAccount />
    </Page>
  )
}

/**
 * Reached when the order has succeeded. The type picks the texts and the animation, with the bow
 * for completing and the rocket for closing.
 */
export function PimChildCompleteGoalSuccessScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS>) {
  const { type } = route.params
  const text = useChildText(`goals.complete.success.${suffixOf(type)}`)
  return (
    <ChildResult
      animationUrl={isCompleting(type) ? BOW_SUCCESS_ANIMATION_URL : ROCKET_SUCCESS_ANIMATION_URL}
      title={text('heading')}
      text={text('message')}
      homeLabel={text('primaryCta')}
    />
  )
}
