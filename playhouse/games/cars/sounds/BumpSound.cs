namespace Playhouse.Games.Cars;

/// <summary>Sounds when it bumps into anything, louder the faster it is.</summary>
internal sealed class BumpSound : Component, IContactEnter
{
    internal SoundClip _sound = null!;

    // Units a second.
    private const float Softest = 3;
    private const float Loudest = 25;
    private const float Pause = 0.12f;

    private Body _body = null!;
    private float _speed;
    private float _quietUntil;

    protected override void OnWake() => _body = Get<Body>()!;

    // By the time that a bump is felt, it has taken the speed away.
    protected override void OnStep() => _speed = _body.Velocity.Length;

    public void OnContactEnter(Contact contact)
    {
        if (_speed < Softest || Clock.Time < _quietUntil)
            return;
        _quietUntil = Clock.Time + Pause;
        _sound.PlayOnce(Calc.Clamp01(_speed / Loudest));
    }
}
