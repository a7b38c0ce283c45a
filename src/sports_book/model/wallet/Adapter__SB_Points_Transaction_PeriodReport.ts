/*
 * Decodes the transactions of one period together with the period's id and bounds, using the same
 * type-dependent decoder as the full report.
 */
import { listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterQCMTransaction } from './AdapterQCMTransaction';

export class Adapter__SB_Points_Transaction_PeriodReport {
  /**
   * The bounds are in seconds, so they need a factor of 1000 before they are compared with
   * millisecond stamps.
   */
  static readonly decode = record({
    period_request_id: Check.assertNonEmptyString,
    period_start_stamp_seconds_utc: Check.assertAnyInteger,
    period_end_stamp_seconds_utc: Check.assertAnyInteger,
    data: listOf(AdapterQCMTransaction.decode),
  });
}

export interface Data__SB_Points_Transaction_PeriodReport extends ReturnType<
  typeof Adapter__SB_Points_Transaction_PeriodReport.decode
> {}

/**
 * The period without its rows, for code that needs just the id and bounds.
 */
export type Data__SB_Base_Report_for_Client_Controlled_Period = Omit<Data__SB_Points_Transaction_PeriodReport, 'data'>;
