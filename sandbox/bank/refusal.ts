/** The bank's error response. */
export class Refusal extends Error {
  constructor(
    readonly errorCode: string,
    message: string,
    readonly more: Record<string, unknown> = {},
    readonly status = 200,
  ) {
    super(message)
  }
}

/**
 * Ends a request with an error code that the app knows: `find(…) ?? refuse('CS-1026')`. Further fields that the app
 * reads from the error, such as `minutesToUnblockUser`, go into `more`.
 */
export function refuse(errorCode: string, message = 'The request was refused.', more?: Record<string, unknown>): never {
  throw new Refusal(errorCode, message, more)
}

/** A refusal whose code is inside the response's `data`, whatever the back end. */
export class Decline extends Refusal {}

/** Like `refuse`, for the gateway's operations whose callers read `data.errorId`. */
export function decline(errorId: string, message = 'The request was refused.', more?: Record<string, unknown>): never {
  throw new Decline(errorId, message, more)
}
