import type { Middleware } from 'redux'

export const errorMiddleware: Middleware = () => (next) => (action) => next(action)
