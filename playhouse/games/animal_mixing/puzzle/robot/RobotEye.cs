namespace Playhouse.Games.AnimalMixing;

/// <summary>A pupil that looks at the finger, and ahead when there is none.</summary>
internal sealed class RobotEye : Component
{
    private const float Way = 0.1f;

    private Vector3 _ahead;
    private Vector3 _speed;

    protected override void OnWake() => _ahead = Transform.LocalPosition;

    protected override void OnLateFrame()
    {
        var look = Touches.IsDown ? Transform.Parent!.ToLocal(Camera.Main!.ToWorld(Touches.Position)).WithZ(0) : Vector3.Zero;
        var goal = _ahead + Calc.ClampLength(look, 1) * Way;
        Transform.LocalPosition = Calc.Damp(Transform.LocalPosition, goal, ref _speed, 0.1f, Clock.FrameTime);
    }
}
