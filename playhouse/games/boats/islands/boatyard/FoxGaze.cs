using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The fox looks at what the child holds, or else at his boat; on board he looks ahead.</summary>
public sealed class FoxGaze : Component
{
    internal ConstuctorManager _manager = null!;
    internal Eye[] _eyes = [];

    private const float Speed = 8;

    /// <summary>From his boat.</summary>
    private static readonly Vector3 _ahead = (20, 2);

    protected override void OnFrame()
    {
        var goal = _manager.isOnBoat ? Transform.Position + _ahead : (_manager.Held ?? _manager.Transform).Position;
        foreach (var eye in _eyes)
            eye.LookAt(goal, Calc.Clamp01(Clock.FrameTime * Speed));
    }
}
