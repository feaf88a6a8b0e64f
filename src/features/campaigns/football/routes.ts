/*
 * Declares the football journey for signed-in customers and the parameters its screens take. The
 * stack's own name leads to the game info screen, and the screens are imported on demand.
 */
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { FootballFeverConfiguration, Shot, Voucher } from './state'

/** Teenagers have their own texts and prizes. */
type Audience = { isOzaPim?: boolean }
/**
 * Shot is partial, so the success screen must cope without its fields.
 */
export type Prize = Audience & Voucher & Partial<Shot> & Pick<FootballFeverConfiguration, 'validityDays'>

export const footballFeverRoutes = journey('signedIn', () => import('./FootballFeverStack'), {
  [names.ROUTE_FOOTBALL_FEVER_STACK]: names.ROUTE_FOOTBALL_FEVER_GAME_INFO,
  [names.ROUTE_FOOTBALL_FEVER_GAME_INFO]: screen<Audience>({ entry: true, needs: null }),
  [names.ROUTE_FOOTBALL_FEVER_PLAY_GAME]: screen<
    Audience & FootballFeverConfiguration & { transactionRefNo?: string }
  >(),
  [names.ROUTE_FOOTBALL_FEVER_SUCCESS]: screen<Prize>(),
})
