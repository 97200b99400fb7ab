using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// What the raccoon's answers to the crystals share. Angles are degrees to the left: his right arm, as the viewer sees it, rises
/// from 0 to 150, the left one from 0 to -150. Ways are shares of his height.
/// </summary>
internal static class CrystalPose
{
    public static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, lines) { ForFigures = true };

    /// <summary>Both arms alike.</summary>
    public static ClipItem[] Arms(params ReadOnlySpan<Key> keys) => [Turn("arm-left", Mirrored(keys)), Turn("arm-right", keys)];

    /// <summary>Both legs alike: above 0 they are spread.</summary>
    public static ClipItem[] Legs(params ReadOnlySpan<Key> keys) => [Turn("leg-left", Mirrored(keys)), Turn("leg-right", keys)];

    /// <summary>Both ears alike: 0 as drawn, 90 flat to the sides.</summary>
    public static ClipItem[] Ears(params ReadOnlySpan<Key> keys) => [Turn("ear-left", keys), Turn("ear-right", Mirrored(keys))];

    /// <summary>For arms that rise beside his large head: they grow, and start farther out.</summary>
    public static ClipItem[] Reach(float from, float to) =>
    [
        Scale("arm*", (from, 1, 1), (from + 0.2f, 1.2f, 1.45f), (to - 0.2f, 1.2f, 1.45f), (to, 1, 1)),
        Move("arm-left", (from, 0, 0), (from + 0.2f, -0.03f, -0.01f), (to - 0.2f, -0.03f, -0.01f), (to, 0, 0)),
        Move("arm-right", (from, 0, 0), (from + 0.2f, 0.03f, -0.01f), (to - 0.2f, 0.03f, -0.01f), (to, 0, 0)),
    ];

    /// <summary>Where he looks, from -1 to 1 each way.</summary>
    public static ClipItem Gaze(params ReadOnlySpan<Key> keys)
    {
        var moved = keys.ToArray();
        foreach (ref var key in moved.AsSpan())
            key = key with { X = key.X * 0.012f, Y = key.Y * 0.014f };
        return Move("pupil*", moved);
    }

    public static ClipItem Lids(params ReadOnlySpan<(float, string?)> keys) => Show("lids", keys);

    public static ClipItem Mouth(params ReadOnlySpan<(float, string?)> keys) => Show("mouth", keys);

    /// <summary>Something that grows out of nothing, with a swing, and goes the same way.</summary>
    public static ClipItem[] Pop(string prop, float from, float to) =>
    [
        Switch(prop, (from, true), (to, false)),
        Scale(prop, (from, 0), (from + 0.16f, 1.2f), (from + 0.3f, 0.94f), (from + 0.42f, 1), (to - 0.25f, 1), (to - 0.15f, 1.12f),
            (to, 0)),
    ];

    private static Key[] Mirrored(ReadOnlySpan<Key> keys)
    {
        var mirrored = keys.ToArray();
        foreach (ref var key in mirrored.AsSpan())
            key = key with { X = -key.X };
        return mirrored;
    }
}
