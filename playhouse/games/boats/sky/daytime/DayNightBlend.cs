/*
 * Holds three weights, blends between two sets of them, and uses them to mix numbers or colors.
 */
namespace Playhouse.Games.Boats;

/// <summary>The share of each time of the day while one becomes another. Together they are 1.</summary>
internal readonly record struct DayNightBlend(float Morning, float Day, float Night)
{
    public static DayNightBlend Of(DayConditions time) => new(
        time == DayConditions.Morning ? 1 : 0,
        time == DayConditions.Day ? 1 : 0,
        time == DayConditions.Night ? 1 : 0);

    /// <summary>
    /// Halfway from Day to Night gives 0, 0.5 and 0.5; since both ends add up to 1, so does the
    /// mix.
    /// </summary>
    public static DayNightBlend Lerp(DayNightBlend from, DayNightBlend to, float share) => new(
        Calc.Lerp(from.Morning, to.Morning, share),
        Calc.Lerp(from.Day, to.Day, share),
        Calc.Lerp(from.Night, to.Night, share));

    /// <summary>
    /// A weighted sum: at that halfway point the values 1, 1 and 0.4 give 0.5 + 0.2 = 0.7.
    /// </summary>
    public float Of(float morning, float day, float night) => Morning * morning + Day * day + Night * night;

    public Color Of(Color morning, Color day, Color night) => morning * Morning + day * Day + night * Night;
}
