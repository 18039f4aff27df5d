/** How wide the ground is at a whole zoom, before it repeats itself. */
export const GROUND_WIDTH = 512;

/**
 * Streets, parks and a canal. Twice as far from the corner, each alley meets a lane, each lane a wide street, and each
 * wide street another: so all of them stay where they are when a nearer zoom begins the ground anew.
 */
const GROUND = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 14 14" fill="none" stroke="#fff">
  <style>path { vector-effect: non-scaling-stroke }</style>
  <path stroke="none" fill="#d3e8d2" d="M2 3H4V5H2ZM4.5 0H7.5V1.5H4.5ZM9 6H11V8.5H9ZM12.5 10H14V12H12.5Z"/>
  <path stroke="#c3dfeb" stroke-width="16" d="M-1-1L15 15M-1 13L1 15M13-1L15 1"/>
  <path stroke-width="2" d="M.5 0V14M4.5 0V14M5.5 0V14M7.5 0V14M11.5 0V14M12.5 0V14"/>
  <path stroke-width="2" d="M0 1.5H14M0 2.5H14M0 6.5H14M0 8.5H14M0 9.5H14M0 13.5H14"/>
  <path stroke-width="4" d="M1 0V14M9 0V14M11 0V14M0 3H14M0 5H14M0 13H14"/>
  <path stroke-width="8" d="M2 0V14M4 0V14M8 0V14M0 6H14M0 10H14M0 12H14"/>
</svg>`;

export const GROUND_PICTURE = `url("data:image/svg+xml,${encodeURIComponent(GROUND)}")`;
