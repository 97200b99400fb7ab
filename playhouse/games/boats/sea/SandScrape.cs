namespace Playhouse.Games.Boats;

/// <summary>Sand slows down the boat that slides over it, with a scraping sound.</summary>
public sealed class SandScrape : Component, IContactStay
{
    internal SoundClip? _sound;

    /// <summary>The force against each unit of a boat's speed.</summary>
    internal float _grip = 6;

    private const float HeardSpeed = 1;
    private const float SoundSeconds = 0.7f;

    /// <summary>Units from which it is heard.</summary>
    private const float Reach = 40;

    private float _silentUntil;

    public void OnContactStay(Contact contact)
    {
        if (!contact.Other.IsBoat() || contact.Other.Body is not { } boat)
            return;
        var speed = boat.Velocity.X;
        boat.AddForce((-speed * _grip, 0));
        if (MathF.Abs(speed) < HeardSpeed || Clock.Time < _silentUntil)
            return;
        _silentUntil = Clock.Time + SoundSeconds;
        _sound?.PlayOnceAt(contact.Point, Reach);
    }
}
