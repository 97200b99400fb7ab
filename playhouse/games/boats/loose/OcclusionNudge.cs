namespace Playhouse.Games.Boats;

/// <summary>
/// Moves loose things to the nearer end of a boat that rests: out from behind it, where no child sees them, or away from before it,
/// where they would take each finger that is meant for it.
/// </summary>
public sealed class OcclusionNudge : Component, ITriggerStay
{
    internal Body _boat = null!;

    // In units a second. A faster boat leaves things behind by itself.
    private const float Resting = 1.5f;
    private const float Speed = 1.1f;

    /// <summary>Speed that a thing gains in a second.</summary>
    private const float Gain = 2.5f;

    public void OnTriggerStay(Collider other)
    {
        if (MathF.Abs(_boat.Velocity.X) > Resting || other.Alive()?.Get<ObjectDrag>() is not { } thing)
            return;
        if (thing is not { isActive: true, IsFree: true, rigid: { Kind: BodyKind.Dynamic } body })
            return;
        var side = body.Position.X < _boat.Position.X ? -1 : 1;
        var speed = Calc.MoveTowards(body.Velocity.X, _boat.Velocity.X + side * Speed, Gain * Clock.FrameTime);
        body.Velocity = body.Velocity with { X = speed };
    }
}
