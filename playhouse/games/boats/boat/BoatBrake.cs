namespace Playhouse.Games.Boats;

/// <summary>A boat that nobody pushes soon comes to rest, and sooner while a finger holds something beside it.</summary>
public sealed class BoatBrake : SeaOnlyComponent
{
    // Shares of its speed that it loses in a second, besides what the water takes.
    private const float Adrift = 0.7f;
    private const float BesideHeldThing = 5;

    /// <summary>Units around the boat in which a thing that a finger holds brakes it.</summary>
    private const float Reach = 6;

    // Units a second. A body that is set anew in each step never sleeps, and no push makes a boat as fast as one that has been thrown.
    private const float Slowest = 0.02f;
    private const float Thrown = 6;

    protected override void OnStep()
    {
        if (Boat is not { isTouchable: true, isDraging: false } || BoatFloat.instance is not { Floating: false })
            return;
        var velocity = Boat.rigid.Velocity;
        if (MathF.Abs(velocity.X) is < Slowest or > Thrown)
            return;
        var loss = TouchSystem.instance?.HoldsNear(Boat.Transform.Position, Reach) == true ? BesideHeldThing : Adrift;
        Boat.rigid.Velocity = velocity with { X = velocity.X * (1 - loss * Clock.FrameTime) };
    }
}
