import type { App } from '../core/app'
import { AppError, type AppErrorKind } from '../core/appError'
import { recordError } from '../core/detach'
import { ReadError } from '../models/record'
import { HttpFailure, type HttpFailureKind } from '../platform/http'
import {
  ApiException,
  ForceUpdateException,
  MaintenanceException,
  NoDataException,
} from './exceptions'

/**
 * Runs a call of the back end under its tag, such as 'WorkRemoteDataSource.getWork'. Every failure
 * becomes an AppError; those that need attention go to the crash reports.
 */
export async function runRemoteCall<T>(app: App, tag: string, call: () => Promise<T>): Promise<T> {
  try {
    return await call()
  } catch (error) {
    const appError = toAppError(error, { debugInfo: tag })
    // An error that came with a tag went through here before.
    if (appError !== error && appError.category === 'investigate') report(app, appError)
    throw appError
  }
}

function report(app: App, error: AppError) {
  const { kind, statusCode, requestId, debugInfo } = error
  const information = Object.entries({ statusCode, requestId, debugInfo })
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${value}`)
  recordError(app, error, { reason: kind, information, fatal: false })
}

const failureKinds: Record<HttpFailureKind, AppErrorKind> = {
  cancelled: 'Cancelled',
  timeout: 'Timeout',
  connection: 'NoConnection',
}

/** Adds what is known to an error; one that already has its tag stays as it is. */
export function toAppError(
  error: unknown,
  known: { debugInfo?: string; requestId?: string },
): AppError {
  if (!(error instanceof AppError)) return new AppError(kindOf(error), { cause: error, ...known })
  if (error.debugInfo !== undefined) return error
  const { kind, cause, requestId, statusCode, message, stack } = error
  const complete = new AppError(kind, { cause, requestId, statusCode, ...known })
  complete.stack = stack?.replace(message, () => complete.message)
  return complete
}

function kindOf(error: unknown): AppErrorKind {
  if (error instanceof HttpFailure) return failureKinds[error.kind]
  if (error instanceof NoDataException) return 'ParseError'
  return 'Unexpected'
}

/** Runs what reads an answer: whatever goes wrong in it, the answer didn't fit. */
export function parse<T>(read: () => T): T {
  try {
    return read()
  } catch (error) {
    throw error instanceof AppError ? error : new AppError('ParseError', { cause: error })
  }
}

/** The parser's own error would repeat the text, which may hold secrets. */
export function noJson(): AppError {
  return new AppError('ParseError', { cause: new ReadError('The answer is no JSON') })
}

export function isSuccess(status: number): boolean {
  return status >= 200 && status < 300
}

/** The error that stands for an answer whose status is no success. */
export function errorForStatus(status: number, message = ''): AppError {
  const kind = kindForStatus(status)
  const cause =
    kind === 'Maintenance'
      ? new MaintenanceException(message || 'Service is under maintenance.')
      : kind === 'ForceUpdate'
        ? new ForceUpdateException(message || 'Force update required.')
        : new ApiException(status, message)
  const statusCode = kind === 'ServerError' ? status : undefined
  return new AppError(kind, { cause, statusCode })
}

function kindForStatus(status: number): AppErrorKind {
  if (status === 401) return 'Unauthorized'
  if (status === 426) return 'ForceUpdate'
  if (status === 503) return 'Maintenance'
  if (status < 400) return 'Unexpected'
  return status < 500 ? 'ClientError' : 'ServerError'
}
