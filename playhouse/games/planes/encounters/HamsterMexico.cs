/*
 * Fades a looping clip in when the plane enters the trigger and out when it leaves, and switches
 * the animator alongside. Both ways go through SwitchSound, which keeps a single fade in _fade.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A hamster that dances to music of its own while the plane is near.</summary>
public sealed class HamsterMexico : PlayingHeroAnimationByTrigger
{
    internal SoundClip? _soundDance;

    /// <summary>Seconds in which the music comes and goes.</summary>
    internal float _volumeDuration = 1.2f;
    internal Animator _animator = null!;

    private static readonly NameId Dance = "Dance";
    private static readonly NameId Idle = "Idle";

    private SoundSource _audioSource = null!;
    private Tween? _fade;

    protected override void OnWake()
    {
        _audioSource = Get<SoundSource>()!;
        _audioSource.Clip = _soundDance;
        _audioSource.Loops = true;
        _audioSource.Volume = 0;
    }

    protected override void OnDisable()
    {
        // Killed first, or the fade could raise the volume again after it is set to 0.
        _fade?.Kill();
        _audioSource.Volume = 0;
    }

    protected override void ProcessTriggerEnterEvent()
    {
        base.ProcessTriggerEnterEvent();
        SwitchSound(turnOn: true);
        _animator.Set(Dance);
    }

    protected override void ProcessTriggerExitEvent()
    {
        SwitchSound(turnOn: false);
        _animator.Set(Idle);
    }

    public void SwitchSound(bool turnOn)
    {
        // A plane that returns during the fade-out finds the clip still playing, so the music
        // swells again without restarting.
        if (turnOn && !_audioSource.IsPlayingClip)
            _audioSource.Play();
        // Otherwise an older fade-out would still end by stopping the clip that was just turned
        // on.
        _fade?.Kill();
        _fade = _audioSource.ChangeVolume(turnOn ? 1 : 0, _volumeDuration)?.OnDone(() =>
        {
            if (!turnOn)
                _audioSource.Stop();
        });
    }
}
