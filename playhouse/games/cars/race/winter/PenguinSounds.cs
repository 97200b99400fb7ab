namespace Playhouse.Games.Cars;

/// <summary>The voice of a penguin. It is silent until it is switched on.</summary>
public sealed class PenguinSounds : Component
{
    internal SoundClip[] clips = [];

    private const float Reach = 50;

    private SoundSource _source = null!;
    private bool isSoundEnabled;

    protected override void OnWake() => _source = SceneObject.Add(new SoundSource { Reach = Reach, Enabled = false });

    public void PlaySoundClip(int i)
    {
        if (_source.Enabled && isSoundEnabled && i >= 0 && i < clips.Length)
            _source.PlayOnce(clips[i]);
    }

    public void EnableSound() => isSoundEnabled = _source.Enabled = true;
}
