using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Moves a pebble that the mixer spills: it falls to the ground, hops once more and melts.</summary>
internal static class PebbleFlight
{
    // From where it is spilled down to the ground.
    private const float Height = 4.5f;

    // Units a second with which it goes up, first when it is spilled and then from the ground.
    private const float Spilled = 3;
    private const float Hop = 3.2f;
    private const float Gravity = 18;

    // Seconds from the beginning.
    private static readonly float _lands = (Spilled + MathF.Sqrt(Spilled * Spilled + 2 * Gravity * Height)) / Gravity;
    private static readonly float _melts = _lands + 2 * Hop / Gravity;
    private static readonly float _isGone = _melts + 0.5f;

    /// <param name="name">The name of the pebble's object.</param>
    /// <param name="start">Seconds into the clip.</param>
    /// <param name="speed">Units a second, to the left.</param>
    public static ClipItem[] Make(string name, float start, float speed)
    {
        return
        [
            Switch(name, (start, true), (start + _isGone, false)),
            Move(name, [At(0, 0), .. Arc(0, _lands, height: 0, Spilled, steps: 9), .. Arc(_lands, _melts, height: -Height, Hop, steps: 5)]),
            Turn(name, (start, 0), (start + _lands, 200), (start + _melts, 360)),
            Scale(name, (start + _melts, 1, 1), (start + _melts + 0.12f, 1.3f, 0.6f), (start + _isGone, 1.6f, 0)),
        ];

        IEnumerable<Key> Arc(float begin, float end, float height, float rise, int steps) =>
            from step in Enumerable.Range(1, steps)
            let since = (end - begin) * step / steps
            select At(begin + since, height + rise * since - Gravity / 2 * since * since);

        Key At(float time, float height) => new(start + time, -speed * time, height, Interpolation.Linear);
    }
}
