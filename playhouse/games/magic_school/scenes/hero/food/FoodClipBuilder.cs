using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon's answers to foods and wands share. Angles are degrees to the left, ways are shares of its height.</summary>
internal static class FoodClipBuilder
{
    /// <summary>As <see cref="FaceClipBuilder.Gaze"/>, but with x from 0 to 1 it looks at its own nose.</summary>
    public static ClipItem[] Squint(params ReadOnlySpan<Key> keys) =>
        [Move("pupil-left", Times(keys, (0.012f, 0.014f))), Move("pupil-right", Times(keys, (-0.012f, 0.014f)))];

    /// <summary>Its cheeks are full, and it chews.</summary>
    /// <param name="breath">Seconds before that in which they are full of air.</param>
    public static ClipItem[] Cheeks(float from, float to, (float From, float To)? breath = null)
    {
        const float Round = 0.52f;
        var rounds = Math.Max(1, (int)((to - from - 0.15f) / Round));
        var (begin, seconds) = (from + 0.08f, rounds * Round);
        Key[] puffed = [];
        (float, bool)[] seen = [(from, true), (to, false)];
        if (breath is { } air)
        {
            puffed = [(air.From, 0.4f), (air.To - 0.12f, 1.15f), (air.To, 0.4f)];
            seen = [(air.From, true), (air.To, false), .. seen];
        }
        return
        [
            Switch("food-cheek-left", seen), Switch("food-cheek-right", seen),
            Scale("food-cheek-left", [.. puffed, (from, 0.5f), .. ToAndFro(seconds, rounds, (1.06f, 0.94f), (0.9f, 1.02f), at: begin),
                (to, 0.4f)]),
            Scale("food-cheek-right", [.. puffed, (from, 0.5f), .. ToAndFro(seconds, rounds, (0.9f, 1.02f), (1.06f, 0.94f), at: begin),
                (to, 0.4f)]),
            Scale("mouth*", [(from, 1), .. ToAndFro(seconds, rounds * 2, (0.8f, 1.1f), (0.65f, 0.8f), at: begin), (to, 1)]),
            Move("mouth*", [(from, 0, 0), .. ToAndFro(seconds, rounds, (0.005f, 0), (-0.005f, 0.002f), at: begin), (to, 0, 0)]),
        ];
    }

    /// <summary>At these moments it bites: less is left, and crumbs fly.</summary>
    public static ClipItem[] Bites(string food, params ReadOnlySpan<float> times)
    {
        var left = new (float, string?)[times.Length];
        var crumbs = new (float, bool)[times.Length * 2];
        for (var i = 0; i < times.Length; i++)
            (left[i], crumbs[2 * i], crumbs[2 * i + 1]) = ((times[i], $"{i + 1}"), (times[i], true), (times[i] + 0.6f, false));
        return [Show(food, left), Switch($"{food}-crumbs", crumbs)];
    }

    public static ClipItem Hear(string sound, float at) => Switch(sound, (at, true));
}
