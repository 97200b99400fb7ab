namespace Playhouse.Games.Cars;

/// <summary>Carries the car on its wheels alone. The driver cheers when it jumps off.</summary>
public sealed class JumpingPlatform : Component, IContactExit
{
    /// <summary>Seconds until he cheers again.</summary>
    internal float delay = 2;

    private const float Quick = 20;

    private float timePlayed = float.NegativeInfinity;

    /// <summary>A slow car would come to lie with its belly on the end.</summary>
    protected override void OnStart() => Get<Collider>()!.IgnoreBody();

    public void OnContactExit(Contact contact)
    {
        var wheel = contact.Other.SceneObject;
        if (!wheel.IsWheel() || CarWheel.instance is not { isDragging: false }
            || Clock.Time < timePlayed + delay || !IsLast(wheel.Name, wheel.Get<Body>()?.Velocity.X ?? 0))
            return;
        timePlayed = Clock.Time;
        HeroAnimation.instance?.heroSound?.PlayRandomJump();
    }

    /// <summary>The wheel with which a quick car leaves it.</summary>
    private static bool IsLast(string wheel, float speed) =>
        MathF.Abs(speed) >= Quick && wheel.Contains(speed > 0 ? ConstantsCars.Rear : ConstantsCars.Front, StringComparison.Ordinal);
}
