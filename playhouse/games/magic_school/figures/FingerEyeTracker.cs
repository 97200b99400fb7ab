namespace Playhouse.Games.MagicSchool;

/// <summary>Pupils that follow a finger wherever it is.</summary>
internal sealed class FingerEyeTracker : Component
{
    private const float Speed = 9;

    /// <summary>How far the pupils go from the middle of the eyes, in units.</summary>
    internal float _reach;

    /// <summary>What they look at without a finger; by default they look straight ahead.</summary>
    internal Vector2? _restsOn;

    private Vector3 _ahead;

    protected override void OnWake() => _ahead = Transform.LocalPosition;

    protected override void OnFrame()
    {
        var seen = Touches.IsDown ? Camera.Main!.ToWorld(Touches.Position) : _restsOn;
        var goal = _ahead;
        if (seen is { } point)
            goal += (Vector3)(point - (Vector2)Transform.Position).Normalized * _reach;
        Transform.LocalPosition = Calc.Lerp(Transform.LocalPosition, goal, Clock.FrameTime * Speed);
    }
}
