namespace Playhouse.Games.Boats;

/// <summary>Moves its object to one side at a steady speed.</summary>
public sealed class InfinityMoving : Component
{
    /// <summary>Units a second; a negative one goes to the left.</summary>
    internal float xSpeed = -1;

    protected override void OnStep() => Transform.LocalPosition += (xSpeed * Clock.FrameTime, 0, 0);
}
