namespace Playhouse.Games.Boats;

/// <summary>A cloud in the sky, from whose top the helicopter bounces.</summary>
public sealed class SkyCloud : FloatingSkyObject
{
    private const float BounceSpeed = 7;

    /// <summary>The least downward part of the contact's normal when it is hit from above.</summary>
    private const float FromAbove = 0.5f;

    private protected override void Meet(HelicopterDrag helicopter, Contact contact)
    {
        if (contact.Normal.Y < -FromAbove && helicopter.Get<Body>() is { } body)
            body.Velocity = body.Velocity with { Y = BounceSpeed };
    }
}
