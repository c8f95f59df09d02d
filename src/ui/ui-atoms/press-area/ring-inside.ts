/**
 * For whatever fills its place to the edges: the ring around what keys have reached would be cut off there, or lie
 * below the neighbours. Only browsers know it.
 */
export const RING_INSIDE = { dataSet: { ring: 'inside' } };
