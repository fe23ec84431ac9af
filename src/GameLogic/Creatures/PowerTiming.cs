/*
 * Names the moments that Timings hands out; None is the default value.
 */
namespace Movra.Logic;

public enum PowerTiming { None, Reveal, FirstPosition, Ongoing, Defeated }
