namespace Playhouse.Games.Planes;

/// <summary>Shows a bird flatter than it climbs and dives, so that it never stands on its head.</summary>
[HookOrder(1)]
internal sealed class LevelFlight : Component
{
    internal FlyingEntity _flying = null!;

    /// <summary>The share of the slope that is taken away.</summary>
    private const float Share = 0.65f;

    protected override void OnFrame()
    {
        var slope = MathF.Atan2(_flying.Direction.Y, MathF.Abs(_flying.Direction.X)) * Calc.ToDegrees;
        Transform.LocalRotation = Quaternion.AboutZ(-slope * Share);
    }
}
