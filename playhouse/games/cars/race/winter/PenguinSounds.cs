namespace Playhouse.Games.Cars;

/// <summary>The voice of a penguin. It is silent until it is switched on.</summary>
public sealed class PenguinSounds : Component
{
    internal SoundClip[] clips = [];

    private const float Reach = 50;

    private SoundSource _source = null!;

    protected override void OnWake() => _source = SceneObject.Add(new SoundSource { Reach = Reach, Enabled = false });

    public void PlaySoundClip(int i)
    {
        if (_source.Enabled && i >= 0 && i < clips.Length)
            _source.PlayOnce(clips[i]);
    }

    public void EnableSound() => _source.Enabled = true;
}
