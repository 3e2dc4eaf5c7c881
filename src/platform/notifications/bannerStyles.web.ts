export const bannerStyles = `
  .banners {
    position: fixed;
    z-index: 100000;
    inset: 8px 8px auto;
    display: grid;
    gap: 8px;
    max-width: 400px;
    margin: 0 auto;
  }
  .banners div {
    display: flex;
    align-items: flex-start;
    border-radius: 16px;
    background: #FFFFFF;
    box-shadow: 0 8px 24px rgb(23 43 77 / 0.32);
    animation: banner-drops 200ms ease-out;
  }
  .banners button {
    border: 0;
    border-radius: 16px;
    background: none;
    color: #172B4D;
    font: 0.875rem/1.4 ProximaSoft-Regular, system-ui, sans-serif;
    cursor: pointer;
  }
  .banners button:first-child { flex: 1; min-width: 0; padding: 12px 0 14px 16px; text-align: start; overflow-wrap: anywhere; }
  .banners button:last-child { width: 48px; height: 48px; font-size: 24px; }
  .banners button:focus-visible { outline: 2px solid #005FFF; outline-offset: -2px; }
  .banners strong { display: block; font: 1rem/1.5 ProximaSoft-Bold, system-ui, sans-serif; }
  @keyframes banner-drops { from { opacity: 0; transform: translateY(-24px); } }
  @media (prefers-reduced-motion: reduce) { .banners div { animation: none; } }
`;
