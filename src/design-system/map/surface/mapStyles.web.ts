import { Colors } from '@/design-system/colors/Colors';
import { Fonts } from '@/design-system/typography/Fonts';
import { groundColor } from '../browser-ground/groundStyle';

/** What Leaflet needs of its own style sheet, which bundles pictures, and the look of this map. */
export const mapStyles = `
  .leaflet-container { overflow: hidden; touch-action: none; -webkit-tap-highlight-color: transparent; }
  .leaflet-pane, .leaflet-layer, .leaflet-pane > canvas, .map-marker {
    position: absolute;
    left: 0;
    top: 0;
  }
  .leaflet-tile-pane { z-index: 200; }
  .leaflet-overlay-pane { z-index: 400; }
  .leaflet-marker-pane { z-index: 600; }
  .leaflet-popup-pane { z-index: 700; }
  .leaflet-zoom-animated { transform-origin: 0 0; }
  .leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0.333, 1, 0.667, 1); }
  .leaflet-grab { cursor: grab; }
  .leaflet-dragging .leaflet-grab { cursor: grabbing; }

  .map-surface { position: absolute; inset: 0; z-index: 0; background: ${groundColor}; }
  .map-surface:focus-visible { outline: 3px solid ${Colors.royalBlue}; outline-offset: -3px; }
  .map-surface [role=button]:focus-visible { outline: 3px solid ${Colors.royalBlue}; border-radius: 8px; }

  /* With a cursor of its own it isn't styled anew when that of the map changes. */
  .map-marker { width: max-content; cursor: grab; user-select: none; }
  .map-marker > [role=button] { cursor: pointer; }
  /* Chromium gives markers that lie far apart a layer each, unless something lies under all of them. */
  .leaflet-marker-pane::before {
    content: '';
    position: absolute;
    inset: -4000px;
    width: 8000px;
    height: 8000px;
    background: linear-gradient(transparent, transparent);
    pointer-events: none;
  }
  /* Cutting hundreds of icons off at their empty edges takes time. */
  .map-marker svg { overflow: visible; }

  .leaflet-popup { position: absolute; margin-bottom: 20px; pointer-events: none; }
  .leaflet-popup-content-wrapper {
    padding: 8px 12px;
    border-radius: 8px;
    background: ${Colors.white};
    box-shadow: 0 2px 8px #172b4d55;
    font: 16px/20px ${Fonts.semiBold}, sans-serif;
    color: ${Colors.squidInk};
    text-align: center;
  }
  .leaflet-popup-tip-container {
    position: absolute;
    left: 50%;
    width: 40px;
    height: 20px;
    margin-left: -20px;
    overflow: hidden;
  }
  .leaflet-popup-tip {
    width: 15px;
    height: 15px;
    margin: -8px auto 0;
    transform: rotate(45deg);
    background: ${Colors.white};
  }
`;
