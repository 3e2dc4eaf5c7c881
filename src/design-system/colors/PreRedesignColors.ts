import { Colors } from './Colors';

/**
 * The palette of the older components. Same names as in `Colors` can have other values here.
 * Stored bank cards name their colour by a key of this palette, so keys and values stay as they are.
 */
export const PreRedesignColors = {
  heavenBlue: '#d4edfc',
  clearSkyBlue: '#c7e6f1',
  skyBlue: '#009ee3',
  brandBlue: Colors.brandBlue,
  pacificBlue: '#054cb4',
  deepOcean: '#024b8c',
  squidInk: '#172b4d',
  attentionOrange: '#f7931d',
  bloodOrange: '#ef6534',
  bloodMoonOrange: '#f0480c',
  white: '#ffffff',
  black: '#000000',
  grey: '#f1f1f1',
  dolphinGrey: '#b2b2b2',
  deepGrey: '#191919',
  transparent: 'transparent',
  unNamedGrey: '#999',
  unNamedGrey2: '#A8A8A8',
  unNamedGrey3: '#D2D5DD',
  pressedItemGrey: '#E9ECEE',
  dragbarGrey: '#BFBFBF',
  alertYellow: '#ffd741',
  warningRed: '#d6001f',
  successGreen: '#36b06d',
  buttonPrimaryPressed: '#e53c00',
  ovPink: '#E6017E',
  ovPayPink: '#FF0064',
  pridePink: '#E5007D',
  rainbow: ['#F0480C', '#F7931D', '#FFD74A', '#36B06D', Colors.brandBlue, '#630ABD'],
} as const;
