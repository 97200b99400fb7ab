namespace Playhouse.Games.Vehicles;

/// <summary>Plays short sounds by the source of whatever it belongs to.</summary>
public class SoundWithSource : Component
{
    internal SoundClip? clip;
    internal SoundClip?[] _clips = [];

    private protected SoundSource? Source { get; private set; }

    protected sealed override void OnWake() => Source = SceneObject.GetAbove<SoundSource>();

    public void PlaySound() => Source?.PlayOnce(clip);

    public void PlaySoundClip(int index)
    {
        if (index >= 0 && index < _clips.Length)
            Source?.PlayOnce(_clips[index]);
    }

    public virtual void PlayRandomSound()
    {
        if (_clips.Length > 0)
            PlaySoundClip(Chance.Range(0, _clips.Length));
    }

    public void StopSoundClip() => Source?.Stop();

    /// <summary>Forgets the clips, but not their number.</summary>
    public void SetClipsNull() => Array.Clear(_clips);
}
