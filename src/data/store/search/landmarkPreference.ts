/*
 * Holds the kinds of landmark a map can show, each with its map code, message key and tracking
 * value. The table is the starting preference of a search, and its keys give the type
 * LandmarkPreference, so the two cannot drift apart.
 */
import type { MessageKey } from '@/core/locale';

export interface Landmark {
  /** The map's own name for this kind of place. */
  code: string;
  key: MessageKey;
  checked: boolean;
  trackingValue: string;
}

/**
 * Each landmark starts checked. The cast skips the compiler's check of the message key, so a wrong
 * ending goes unnoticed: 'airports' gives 'map.landmark_preference_airports'.
 */
const landmark = (code: string, key: string, trackingValue: string): Landmark => ({
  code,
  key: `map.landmark_preference_${key}` as MessageKey,
  checked: true,
  trackingValue,
});

export const LANDMARK_PREFERENCE = {
  poi_attraction: landmark('poi.attraction', 'attraction', 'attractions'),
  poi_business: landmark('poi.business', 'business', 'business_shops'),
  poi_government: landmark('poi.government', 'government', 'government_agency'),
  poi_medical: landmark('poi.medical', 'medical_place', 'medical_facilities'),
  poi_place_of_worship: landmark('poi.place_of_worship', 'religious_place', 'place_of_worship'),
  poi_school: landmark('poi.school', 'educational_institution', 'education_institution'),
  poi_sports_complex: landmark('poi.sports_complex', 'statdium', 'stadium_sports_area'),
  transit_station_airport: landmark('transit.station.airport', 'airports', 'airports'),
  transit_station_bus: landmark('transit.station.bus', 'bus_station', 'bus_station'),
  transit_station_rail: landmark('transit.station.rail', 'railway', 'railway'),
};

export type LandmarkPreference = Record<keyof typeof LANDMARK_PREFERENCE, Landmark>;
