namespace Playhouse.Games.Boats;

/// <summary>Throws up whoever comes down on it.</summary>
public sealed class SkyCloud : SkyFloat
{
    /// <summary>Units a second.</summary>
    private const float Throw = 7;

    /// <summary>How much from above it must be hit.</summary>
    private const float FromAbove = 0.5f;

    private protected override void Meet(HelicopterDrag helicopter, Contact contact)
    {
        if (contact.Normal.Y < -FromAbove && helicopter.Get<Body>() is { } body)
            body.Velocity = body.Velocity with { Y = Throw };
    }
}
