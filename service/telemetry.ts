import { Hono } from 'hono'

import type { ControlPanel } from './controls'
import { badInput } from './refusal'

/** Kinds of event, as the event log names them at the beginning of its paths. */
const eventNames = new Set([
  'ab_test_assignment',
  'adid',
  'adjust_deferred_deeplink_received',
  'daily_bonus_live_activity_popup_activation',
  'daily_bonus_live_activity_popup_interaction',
  'episode_transition_block_toast_shown',
  'episode_view',
  'image_topics_select_item',
  'live_activity_permission_status',
  'local_push_opened',
  'local_push_scheduled',
  'locked_episode_tap',
  'pip_usage',
  'premium_appeal_dialog_subscription_purchase',
  'purchase',
  'push_notification_opt_in_conversion',
  'push_permission_appeal_activation',
  'push_permission_appeal_result',
  'push_permission_status',
  'ranking_item_interaction',
  'recommend_tab_creative_view_progress',
  'recommend_tab_cta_tap',
  'rewarded_ad_load_completed',
  'rewarded_ad_load_failed',
  'rewarded_ad_loaded',
  'screen_view',
  'search',
  'select_content',
  'select_item',
  'session_start',
  'sign_up',
  'subscription_purchase',
  'tap_full_screen_from_work_detail',
  'tap_premium_appeal_dialog',
  'tap_purchase_discount_sale_confirm_dialog',
  'tap_work_detail_from_full_screen_cancellation',
  'tap_work_detail_from_full_screen_episode',
  'used_free_after_wait',
  'view_discount_sale_confirm_dialog',
  'view_item',
  'view_premium_appeal_dialog',
  'viewed_free_after_wait',
])

/** Whether a path is one of the event log: "/purchase/JPY!480!coin". */
export function isEventLogPath(pathname: string): boolean {
  const [, name = '', ...rest] = pathname.split('/')
  return rest.length === 1 && eventNames.has(name)
}

interface UploadBody {
  user_id?: unknown
  events?: { event_name: string; timestamp: number; items?: { key: string; value: string }[] }[]
}

/** Receives the events that clients upload; they are only there to be looked at. */
export function telemetryRoutes({ record }: ControlPanel): Hono {
  return new Hono()
    .post('/analytics_events', async (c) => {
      const body = (await c.req.json().catch(() => ({}))) as UploadBody | null
      if (typeof body?.user_id !== 'string' || !Array.isArray(body.events))
        throw badInput('user_id and events are needed')
      for (const { event_name: name, timestamp, items = [] } of body.events)
        record({
          channel: 'analytics',
          userId: body.user_id,
          name,
          timestamp,
          items: Object.fromEntries(items.map(({ key, value }) => [key, value])),
        })
      return c.body(null, 204)
    })
    .get('*', async (c, next) => {
      const { pathname, searchParams } = new URL(c.req.url)
      if (!isEventLogPath(pathname)) return next()
      const [, name = '', segments = ''] = pathname.split('/')
      record({
        channel: 'eventLog',
        userId: searchParams.get('user_id') ?? '',
        name,
        timestamp: Number(searchParams.get('received_at')),
        segments: segments === '' ? [] : segments.split('!').map(decode),
      })
      return c.body(null, 204)
    })
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment)
  } catch {
    return segment
  }
}
