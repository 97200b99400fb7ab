using Stage;

namespace Director.Trials.Driving;

/// <summary>Is happy about every jump.</summary>
internal sealed class JumpCheer : Component
{
    internal Body _car = null!;
    internal SoundClip _voice = null!;
    internal float _jump = 4;

    private float _restUntil;

    protected internal override void OnFrame()
    {
        if (_car.Velocity.Y < _jump || Clock.Time < _restUntil)
            return;
        _restUntil = Clock.Time + 2;
        Get<Animator>()!.Set("happy");
        _voice.PlayOnce(0.6f);
    }
}
