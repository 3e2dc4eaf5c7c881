export const alertStyles = `
  .alert {
    box-sizing: border-box;
    width: min(20rem, calc(100vw - 48px));
    max-height: calc(100dvh - 48px);
    padding: 24px 8px 8px;
    overflow-y: auto;
    border: 0;
    border-radius: 16px;
    background: #FFFFFF;
    color: #172B4D;
    font: 1rem/1.5 ProximaSoft-Regular, system-ui, sans-serif;
    overflow-wrap: anywhere;
    white-space: pre-line;
    box-shadow: 0 12px 32px rgb(23 43 77 / 0.32);
    animation: alert-opens 160ms ease-out;
  }
  .alert::backdrop { background: rgb(23 43 77 / 0.48); animation: alert-dims 160ms ease-out; }
  .alert h2, .alert p { margin: 0 16px 8px; }
  .alert h2 { font: 1.125rem/1.35 ProximaSoft-Bold, system-ui, sans-serif; }
  .alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; margin-top: 16px; }
  .alert button {
    max-width: 100%;
    min-width: 48px;
    min-height: 48px;
    padding: 8px 16px;
    border: 0;
    border-radius: 8px;
    background: none;
    color: #005FFF;
    font: 1rem/1.25 ProximaSoft-Bold, system-ui, sans-serif;
    text-align: end;
    cursor: pointer;
    touch-action: manipulation;
    -webkit-tap-highlight-color: transparent;
  }
  .alert button.cancel { color: #172B4D; }
  .alert button.destructive { color: #D6001F; }
  .alert button:hover { background: #E7F6FF; }
  .alert button:active { background: #D4EDFC; }
  .alert button:focus-visible { outline: 2px solid #005FFF; outline-offset: -2px; }
  @keyframes alert-opens { from { opacity: 0; transform: scale(0.95); } }
  @keyframes alert-dims { from { opacity: 0; } }
  @media (prefers-reduced-motion: reduce) { .alert, .alert::backdrop { animation: none; } }
`;
