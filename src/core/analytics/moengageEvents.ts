/**
 * The events that MoEngage accepts from the digital brand's app, by channel name (`MOB_CHANNEL_NAME`) and final event
 * name. A channel without a list sends everything.
 */
export const MoengageEvents: Record<string, Record<string, string>> = {}
