using Stage;

namespace Director.Trials.Flight;

/// <summary>Looks ahead of the plane, and wider the faster it is.</summary>
internal sealed class FlightView : Component
{
    internal LedByFinger _plane = null!;
    internal float _ahead = 2.5f;
    internal float _widest = 67;

    private Vector3 _offsetSpeed;
    private float _viewSpeed;

    protected internal override void OnFrame()
    {
        var (camera, following) = (Get<Camera>()!, Get<FollowingCamera>()!);
        following.Offset = Calc.Damp(following.Offset, (_plane.Side * _ahead, 0), ref _offsetSpeed, 1.5f, Clock.FrameTime);
        var view = MathF.Min(50 + _plane.Speed.Length, _widest);
        camera.FieldOfView = Calc.Damp(camera.FieldOfView, view, ref _viewSpeed, 1, Clock.FrameTime);
    }
}
