import { kept } from '../../core/kept'

/** What the phone knows of its viewer, to remind them of what they have not done. */
export const reminderFacts = {
  /** When reminders were planned for the first time. */
  firstStartDate: kept('first_launch_date', 'text', { ofViewer: true }),
  hasDrawn: kept('has_used_daily_bonus_ever', 'flag', { ofViewer: true }),
  lastDrawAt: kept('last_daily_bonus_used_at', 'text', { ofViewer: true }),
  lastAdUnlockAt: kept('last_cm_free_used_at', 'text', { ofViewer: true }),
}
