/*
 * Switches a paint pot between two scalers: StartScale and EndScale both go through Change, with
 * the scalers swapped. Both scalers must be assigned first, since each change uses the two of
 * them.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Makes a paint pot larger while it is chosen.</summary>
internal sealed class ScaleSelectedVisualization : Component
{
    internal BounceScaler _startScaler = null!;
    internal BounceScaler _endScaler = null!;
    internal readonly SceneEvent _startScalerEvent = new();
    internal readonly SceneEvent _endScalerEvent = new();

    public void StartScale() => Change(_startScalerEvent, from: _endScaler, to: _startScaler);

    public void EndScale() => Change(_endScalerEvent, from: _startScaler, to: _endScaler);

    private static void Change(SceneEvent changing, BounceScaler from, BounceScaler to)
    {
        // The event goes out before either scaler is touched.
        changing.Raise();
        from.EndScaling();
        to.SetScale();
    }
}
