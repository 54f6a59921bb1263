import { PlatformError } from '../platform/platformError'

export type ErrorCategory = 'expected' | 'silent' | 'investigate'

const categories = {
  Unexpected: 'investigate',
  Cancelled: 'silent',
  ParseError: 'investigate',
  ServerError: 'investigate',
  ClientError: 'investigate',
  ForceUpdate: 'expected',
  Maintenance: 'expected',
  Unauthorized: 'expected',
  Timeout: 'silent',
  NoConnection: 'silent',
} as const satisfies Record<string, ErrorCategory>

export type AppErrorKind = keyof typeof categories

/** The one form in which a failed call of the back end reaches the features. */
export class AppError extends Error {
  readonly kind: AppErrorKind
  readonly requestId?: string
  /** The call in which it arose, such as 'WorkRemoteDataSource.getWork'. */
  readonly debugInfo?: string
  readonly statusCode?: number

  constructor(
    kind: AppErrorKind,
    details: { cause: unknown; requestId?: string; debugInfo?: string; statusCode?: number },
  ) {
    super('', { cause: details.cause })
    this.name = kind
    this.kind = kind
    this.requestId = details.requestId
    this.debugInfo = details.debugInfo
    this.statusCode = details.statusCode
    this.message = this.describe()
  }

  get category(): ErrorCategory {
    return categories[this.kind]
  }

  private describe(): string {
    const parts = []
    if (this.requestId !== undefined) parts.push(`requestId=${this.requestId}`)
    if (this.debugInfo !== undefined) parts.push(`debugInfo=${this.debugInfo}`)
    parts.push(`cause=${String(this.cause)}`)
    return parts.join(', ')
  }

  override toString(): string {
    return `${this.kind}(${this.message})`
  }
}

/** Failed calls are reported where they arise, and the player handles its own failures. */
export function shouldReportError(error: unknown): boolean {
  if (error instanceof AppError) return false
  return !(error instanceof PlatformError && error.code === 'VideoError')
}
