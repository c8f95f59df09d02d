/**
 * What Leaflet's own style sheet says about the parts that this app shows. But tiles overlap a little: between zooms
 * their edges fall between pixels, and the ground would show through.
 */
const RULES = `
.leaflet-container { overflow: hidden; -webkit-tap-highlight-color: transparent; }
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-layer, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute; left: 0; top: 0;
}
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-select: none; -webkit-user-drag: none; }
.leaflet-container svg, .leaflet-container img.leaflet-tile { max-width: none !important; max-height: none !important; }
.leaflet-container img.leaflet-tile { width: 256.75px !important; height: 256.75px !important; }
.leaflet-tile { visibility: hidden; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-overlay-pane { z-index: 400; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
.leaflet-marker-icon, .leaflet-tile-container, .leaflet-pane > svg path { pointer-events: none; }
.leaflet-marker-icon { width: max-content; }
.leaflet-marker-icon.leaflet-interactive { pointer-events: auto; cursor: pointer; }
`;

export function addLeafletStyle() {
  const style = document.createElement('style');
  style.textContent = RULES;
  document.head.append(style);
}
