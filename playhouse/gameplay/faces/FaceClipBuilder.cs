using static Stage.Clip;

namespace Playhouse.Gameplay;

/// <summary>Helpers for the faces in the clips of all drawn figures. Angles are degrees to the left.</summary>
public static class FaceClipBuilder
{
    /// <summary>Where it looks, from -1 to 1 each way.</summary>
    public static ClipItem Gaze(params ReadOnlySpan<Key> keys) => Move("pupil*", Times(keys, (0.012f, 0.014f)));

    /// <summary>Turns both ears alike: 0 as drawn, 90 flat to the sides.</summary>
    public static ClipItem[] Ears(params ReadOnlySpan<Key> keys) => [Turn("ear-left", keys), Turn("ear-right", Times(keys, -1))];

    public static ClipItem Lids(params ReadOnlySpan<(float, string?)> keys) => Show("lids", keys);

    public static ClipItem Mouth(params ReadOnlySpan<(float, string?)> keys) => Show("mouth", keys);
}
