using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>
/// The fox looks at what the child holds, or else at the parts that his boat still needs, and at the boat once it tempts him. On board he
/// looks ahead.
/// </summary>
public sealed class FoxEyeTracker : Component
{
    internal ConstuctorManager _manager = null!;
    internal Eye[] _eyes = [];

    private const float Speed = 8;

    /// <summary>Where he looks on board, seen from himself.</summary>
    private static readonly Vector3 _ahead = (20, 2);

    /// <summary>What hangs over the building site, seen from there.</summary>
    private static readonly Vector3 _parts = (0, 3.6f);

    private Vector3 Goal =>
        _manager.isOnBoat ? Transform.Position + _ahead
        : _manager.Held is { } part ? part.Position
        : _manager.IsAdmiring || _manager.IsInviting ? _manager.Transform.Position
        : _manager.Transform.Position + _parts;

    protected override void OnFrame()
    {
        var goal = Goal;
        foreach (var eye in _eyes)
            eye.LookAt(goal, Calc.Clamp01(Clock.FrameTime * Speed));
    }
}
