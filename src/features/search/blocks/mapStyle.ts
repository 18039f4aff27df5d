/** Rules that keep the map's own ground quiet under the price pins. */
export const MAP_STYLE_OPTION = [
  { featureType: 'landscape', elementType: 'geometry', stylers: [{ lightness: 40 }] },
  { featureType: 'road', elementType: 'geometry', stylers: [{ lightness: 20 }] },
  { featureType: 'transit', elementType: 'geometry.stroke', stylers: [{ lightness: 20 }] },
  { featureType: 'transit.station.bus', elementType: 'labels.text', stylers: [{ saturation: -70 }] },
  { featureType: 'transit.station.rail', elementType: 'labels.text', stylers: [{ saturation: -70 }] },
  { featureType: 'water', elementType: 'geometry', stylers: [{ lightness: 50 }] },
];
