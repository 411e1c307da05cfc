/*
 * Shows a date range on a calendar without keeping it: the range comes in through the props, and a
 * tap sends the range that chooseDay makes of it to onRangeSelection.
 */
import { getMarkersForDateRange } from '@tolvik/common/bookings/calendarMarkers';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { memo } from 'react';
import { Calendar } from '@/ui/calendar/Calendar';
import { chooseDay, type DateRange, getMaxDate } from './dateRange';

type DateRangePickerProps = DateRange & {
  minDate: DateTime;
  /** The latest possible end of the range, in days after its start. */
  maxDaysInRange?: number;
  onRangeSelection: (range: DateRange) => void;
};

/**
 * Props are compared by identity, so memo saves a render only if the parent passes the same date
 * objects and the same callback again.
 */
export const DateRangePicker = memo(function DateRangePicker({
  minDate,
  maxDaysInRange,
  startDate,
  endDate,
  onRangeSelection,
}: DateRangePickerProps) {
  return (
    <Calendar
      minDate={minDate}
      maxDate={getMaxDate({ startDate, maxDaysInRange })}
      markedDates={getMarkersForDateRange({ startDate, endDate })}
      onDayPress={(day) => onRangeSelection(chooseDay({ startDate, endDate }, day))}
    />
  );
});
