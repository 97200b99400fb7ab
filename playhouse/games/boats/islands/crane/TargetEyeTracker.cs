using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Turns eyes towards one target.</summary>
public sealed class TargetEyeTracker : Component
{
    internal Transform _target = null!;
    internal Eye[] _eyes = [];

    /// <summary>The share of the way that a pupil makes in each of 60 frames a second.</summary>
    private const float Following = 0.12f;

    protected override void OnLateFrame()
    {
        foreach (var eye in _eyes)
            eye.LookAt(_target.Position, FrameEasing.ShareOf(Following));
    }
}
