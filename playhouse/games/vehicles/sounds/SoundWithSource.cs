namespace Playhouse.Games.Vehicles;

/// <summary>Plays short sounds by the source of whatever it belongs to.</summary>
public sealed class SoundWithSource : Component
{
    internal SoundClip? clip;
    internal SoundClip?[] _clips = [];

    private SoundSource? _source;

    protected override void OnWake() => _source = SceneObject.GetAbove<SoundSource>();

    public void PlaySound() => _source?.PlayOnce(clip);

    public void PlaySoundClip(int index)
    {
        if (index >= 0 && index < _clips.Length)
            _source?.PlayOnce(_clips[index]);
    }

    public void PlayRandomSound()
    {
        if (_clips.Length > 0)
            PlaySoundClip(Chance.Range(0, _clips.Length));
    }

    public void StopSoundClip() => _source?.Stop();

    /// <summary>Their number stays.</summary>
    public void SetClipsNull() => Array.Clear(_clips);
}
