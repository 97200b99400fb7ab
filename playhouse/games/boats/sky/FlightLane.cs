namespace Playhouse.Games.Boats;

/// <summary>
/// Leads what flies by along a lane through the picture: it passes below the sun and below the corner's button. At the end of the way it
/// climbs out of the picture, since the photo belongs to the port.
/// </summary>
internal sealed class FlightLane : Component
{
    private const float ClimbSpeed = 2;

    /// <summary>By how much it is higher, for each distance from the middle of the picture.</summary>
    private static readonly Curve _heights = Curve.Through((-9, -1.2f), (-5.5f, -1.1f), (-1.5f, 0.1f), (3, 0), (6.4f, -0.6f), (10, -0.5f));

    private float _climb;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        if (Finish.isFinish)
            _climb += ClimbSpeed * Clock.FrameTime;
        Transform.LocalPosition = (0, _heights.At(Transform.Position.X - camera.Transform.Position.X) + _climb);
    }
}
