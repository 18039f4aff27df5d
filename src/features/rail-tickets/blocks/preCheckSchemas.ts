import { z } from 'zod';

import type { MessageKey } from '@/core/locale';
import { TRAIN_CLASS } from '@/data/rules/rail';

/** An empty text fails with this message, a key that is translated where it is drawn. */
const chosen = (message: MessageKey) => z.string().min(1, message);

const tripSchema = z.object({
  /** Station ids are texts in the forms. */
  departureStation: chosen('train.select.error_select.departure.station'),
  destinationStation: z.string(),
  /** "YYYY-MM-DD" */
  departureDate: chosen('train.select.error_cannot_blank'),
  /** "HH:00": trains that leave earlier are not listed. */
  departureStartTime: chosen('train.select.error_select.departure.time'),
  trainClass: z.enum(TRAIN_CLASS),
  trainNo: chosen('train.select.error_select.train.number'),
  /** Of the chosen train. */
  departureTime: z.string(),
  arrivalTime: z.string(),
});

/** One trip in the forms in which trains are chosen. */
export type THSRTripFormValues = z.infer<typeof tripSchema>;

export interface THSRPreCheckFormValues {
  outboundTrip: THSRTripFormValues;
  inboundTrip: THSRTripFormValues;
}

/** No trains can be chosen yet. */
const farTripSchema = tripSchema.extend({ departureStartTime: z.string(), trainNo: z.string() });

/** A trip that is not bought. */
const openTripSchema = farTripSchema.extend({ departureStation: z.string(), departureDate: z.string() });

export const preCheckFormSchema = z.object({ outboundTrip: tripSchema, inboundTrip: tripSchema });
export const preCheckFormOverBookableDaySchema = z.object({ outboundTrip: farTripSchema, inboundTrip: farTripSchema });

export const upsellingPreCheckRoundTripSchema = preCheckFormSchema;
export const upsellingPreCheckInboundSchema = z.object({ outboundTrip: openTripSchema, inboundTrip: tripSchema });
export const upsellingPreCheckOutboundSchema = z.object({ outboundTrip: tripSchema, inboundTrip: openTripSchema });

const given = z.string().min(1);

/** Trains can be asked for once all of this is known. */
export const trainParamsSchema = z.object({
  departureStation: given,
  destinationStation: given,
  departureDate: given,
  departureStartTime: given,
  passenger: z.number().min(1),
  trainClass: z.enum(TRAIN_CLASS),
  token: given,
});
