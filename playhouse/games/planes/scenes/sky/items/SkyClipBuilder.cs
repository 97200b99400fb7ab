using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What the things in the sky do while they hang there, and when they are hit.</summary>
internal static class SkyClipBuilder
{
    public const string Hit = ConstantsPlanes.triggerHit;

    /// <summary>They hang there, and answer each hit.</summary>
    public static AnimatorMachine ReactingToHits(Clip rest, Clip hit) =>
        AnimatorMachine.Reactions(new("Rest", rest), new MachineState(Hit, hit));

    public static Clip Rest(float seconds, params ReadOnlySpan<ClipItem> items) =>
        new("rest", seconds, items) { Loops = true, StaggersStart = true };

    /// <summary>To and fro, without end.</summary>
    public static ClipItem Sways(string part, float seconds, float degrees, float at = 0)
    {
        var keys = new Key[9];
        for (var i = 0; i < keys.Length; i++)
            keys[i] = (seconds * i / 8, degrees * MathF.Sin((i / 8f + at) * MathF.Tau));
        return Turn(part, keys);
    }

    /// <summary>Up and down, without end.</summary>
    public static ClipItem Bobs(float seconds, float height) => Lift(Middle, (0, -height), (seconds / 2, height), (seconds, -height));

    /// <summary>Wildly at first, and less each time.</summary>
    public static ClipItem Shakes(string part, float degrees, float at = 0) => Turn(part,
        (at, 0), (at + 0.12f, degrees), (at + 0.34f, -degrees * 0.75f), (at + 0.56f, degrees * 0.5f), (at + 0.78f, -degrees * 0.25f),
        (at + 1, 0));

    public static ClipItem Blinks(float at, string eyes = "eyes*") => Scale(eyes, Gameplay.Blinks.At(at));

    /// <summary>Gives way, and springs back.</summary>
    public static ClipItem Squeezes(string part = Middle, float at = 0) => Scale(part,
        (at, 1), (at + 0.09f, 1.2f, 0.78f), (at + 0.24f, 0.88f, 1.16f), (at + 0.4f, 1.06f, 0.95f), (at + 0.56f, 1));

    public static ClipItem Cheers(float until) => Show("mouth", (0, "open"), (until, null));
}
