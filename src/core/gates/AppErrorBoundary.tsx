import { Component, type ErrorInfo, type ReactNode } from 'react'
import { GlobalErrorView, type RenderFailure } from './GlobalErrorView'

/** Replaces the app with the global error view after a render error, until the app is restarted. */
export class AppErrorBoundary extends Component<{ children: ReactNode }, { failure?: RenderFailure }> {
  state: { failure?: RenderFailure } = {}

  static getDerivedStateFromError = (error: unknown) => ({
    failure: { errorMessage: error instanceof Error ? error.message : String(error), cause: error },
  })

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    this.setState({ failure: { errorMessage: error.message, componentStack, cause: error } })
  }

  render() {
    const { failure } = this.state
    return failure ? <GlobalErrorView variant="error" error={failure} /> : this.props.children
  }
}
