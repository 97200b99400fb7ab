using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Drops and bubbles about the sailor's head, each hidden until a movement shows it. Ways are in shares of his height.</summary>
internal static class SailorHeadEffects
{
    private const int Bubbles = 3;

    /// <summary>Where they fly from his head, in this order.</summary>
    private static readonly Vector2[] _drops =
        [(-0.4f, 0.06f), (0.42f, 0.1f), (-0.3f, 0.3f), (0.3f, 0.34f), (-0.44f, 0.16f), (0.44f, 0), (-0.16f, 0.4f), (0.16f, 0.42f)];

    public static void AddTo(SceneObject head)
    {
        for (var i = 0; i < _drops.Length; i++)
            HeroHeadEffects.Add(head, $"drop-{i}", "boats/drop", at: (0.05f, 1.4f));
        for (var i = 0; i < Bubbles; i++)
            HeroHeadEffects.Add(head, $"bubble-{i}", "boats/bubble-small", at: (1.2f, 1.2f));
        HeroHeadEffects.Add(head, "dream", "boats/bubble-small", at: (0.5f, 0.6f));
    }

    /// <summary>Drops fly off him to all sides.</summary>
    public static IEnumerable<ClipItem> Spray(float seconds)
    {
        const float Flight = 0.5f;
        for (var i = 0; i < _drops.Length; i++)
        {
            var (drop, (x, y)) = ($"drop-{i}", _drops[i]);
            var start = (seconds - Flight) * i / (_drops.Length - 1);
            var end = start + Flight;
            yield return Switch(drop, (start, true), (end, false));
            yield return Move(drop, (start, 0.3f * x, 0.3f * y), (end, x, y));
            yield return Scale(drop, (start, 2), (start + 0.6f * Flight, 2.4f), (end, 0.4f));
        }
    }

    /// <summary>Bubbles rise beside him, one after the other, without end.</summary>
    public static IEnumerable<ClipItem> Rising(float seconds)
    {
        for (var i = 0; i < Bubbles; i++)
        {
            var (bubble, start) = ($"bubble-{i}", (float)i / Bubbles);
            yield return Switch(bubble, (0, true));
            yield return Move(bubble, Along(seconds, start, share => (0.03f * MathF.Sin(MathF.Tau * 2 * share), 0.45f * share)));
            yield return Scale(bubble, Along(seconds, start, share => Vector2.One * (share > 0.9f ? 0 : 0.8f + 1.4f * share)));
        }
    }

    /// <param name="start">The share of its way that it has made at the clip's beginning.</param>
    private static Key[] Along(float seconds, float start, Func<float, Vector2> at)
    {
        const int Steps = 12;
        var keys = new Key[Steps + 1];
        for (var i = 0; i < keys.Length; i++)
        {
            var (x, y) = at((start + (float)i / Steps) % 1);
            keys[i] = new(seconds * i / Steps, x, y, Interpolation.Linear);
        }
        return keys;
    }
}
