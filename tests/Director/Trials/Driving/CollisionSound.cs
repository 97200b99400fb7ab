using Stage;

namespace Director.Trials.Driving;

/// <summary>Sounds when something hits it, louder when it is hit harder.</summary>
internal sealed class CollisionSound : Component, IContactEnter
{
    internal SoundClip _sound = null!;

    private float _quietUntil;

    public void OnContactEnter(Contact contact)
    {
        var speed = (Get<Body>()!.Velocity - (contact.Other.Body?.Velocity ?? Vector2.Zero)).Length;
        if (speed < 1.5f || Clock.Time < _quietUntil)
            return;
        _quietUntil = Clock.Time + 0.15f;
        _sound.PlayOnce(Calc.Clamp01(speed / 12));
    }
}
