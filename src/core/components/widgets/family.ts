export { CustomizeWidgets } from './CustomizeWidgets'
export { CustomizeWidgetsList } from './CustomizeWidgetsList'
export { RelationshipSummary } from './RelationshipSummary'
export { Rewards } from './Rewards'
