namespace Playhouse.Games.MagicSchool;

/// <summary>Pupils that follow a finger, and otherwise look at the middle of the picture, where something is to be drawn.</summary>
internal sealed class EyesOnFinger : Component
{
    /// <summary>Units that they may leave their place.</summary>
    internal float _reach = 0.06f;

    private Vector3 _place;
    private Vector3 _speed;

    protected override void OnWake() => _place = Transform.LocalPosition;

    protected override void OnLateFrame()
    {
        var seen = Touches.All is [var finger, ..] ? Camera.Main!.ToWorld(finger.Position) : Vector3.Zero;
        var way = Calc.ClampLength((Vector2)(seen - Transform.Position) * 0.02f, _reach);
        Transform.LocalPosition = Calc.Damp(Transform.LocalPosition, _place + (Vector3)way, ref _speed, 0.1f, Clock.FrameTime);
    }
}
