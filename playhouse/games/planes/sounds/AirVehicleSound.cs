using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A plane's engine, which sounds as the plane flies.</summary>
public sealed class AirVehicleSound : Component
{
    /// <summary>Seconds of every fade.</summary>
    internal float _volumeDuration = 0.7f;

    /// <summary>The engine's sources. With two, one sound fades into the other.</summary>
    internal AirVehicleAudioSource[] _airVehicleAudioSources = [];
    internal AirVehicleSoundCategory[] _airSoundCategories = [];

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<AirVehicleFlyingStateSignal>(), ChangeSoundState);
        TurnOff();
    }

    /// <summary>Fades a source that should be silent, whatever has turned it up.</summary>
    protected override void OnFrame()
    {
        foreach (var source in _airVehicleAudioSources)
            if (source is { VolumeTarget: 0, audioSource.Volume: 1 })
                Fade(source);
    }

    protected override void OnDisable() => TurnOff();

    /// <summary>Plays the engine's sound for a way of flying. Without one, it is silent.</summary>
    public void ChangeSoundState(AirVehicleFlyingState state)
    {
        if (Array.Find(_airSoundCategories, category => category.FlyingState == state) is { Sound: { } sound } found)
        {
            PlaySound(sound, found.Loop);
            return;
        }
        foreach (var source in _airVehicleAudioSources)
            Fade(source);
    }

    /// <summary>Plays a sound by the first source that is silent, or about to be. All others fade.</summary>
    public void PlaySound(SoundClip clip, bool loop)
    {
        var isActivated = false;
        foreach (var source in _airVehicleAudioSources)
        {
            if (isActivated || source.VolumeTarget != 0)
            {
                Fade(source);
                continue;
            }
            Tweens.Kill(source.audioSource);
            source.audioSource.ChangeSoundSmoothly(clip, loop, _volumeDuration);
            source.VolumeTarget = 1;
            isActivated = true;
        }
    }

    private void Fade(AirVehicleAudioSource source)
    {
        source.VolumeTarget = 0;
        Tweens.Kill(source.audioSource);
        source.audioSource.ChangeVolume(0, _volumeDuration);
    }

    private void TurnOff()
    {
        foreach (var source in _airVehicleAudioSources)
        {
            Tweens.Kill(source.audioSource);
            source.VolumeTarget = 0;
            source.audioSource.Volume = 0;
            source.audioSource.Stop();
        }
    }
}
