namespace Playhouse.Games.Planes;

/// <summary>Answers whoever touches a thing with a movement, a sound and an effect.</summary>
public sealed class AudioAndParticles : Component, ITriggerEnter
{
    internal SoundClip? _audio;

    /// <summary>The tag of whoever it answers.</summary>
    internal string _playerTag = ConstantsPlanes.player;

    /// <summary>Whether it answers a touch by itself. Otherwise something else says when.</summary>
    internal bool _selfTrigger;
    internal SoundSource? _source;
    internal ParticleEmitter? _particles;
    internal Animator? _animator;

    /// <summary>The trigger of its animator.</summary>
    internal string _trigerName = "";

    public void OnTriggerEnter(Collider other)
    {
        if (!_selfTrigger)
        {
            Log.Info("Audio should be called from some manager");
            return;
        }
        if (other.SceneObject.Tag != _playerTag)
            return;
        _animator?.Set(_trigerName);
        if (_source != null && _audio != null)
            PlayAudioAndParticles();
    }

    public void PlayAudioAndParticles()
    {
        PlayAudio();
        PlayParticles();
    }

    public void PlayAudio() => PlayAudio(_audio);

    /// <param name="clip">Null for its own.</param>
    public void PlayAudio(SoundClip? clip)
    {
        if (_source == null || _audio == null)
            return;
        _source.Clip = clip ?? _audio;
        _source.Play();
    }

    public void PlayParticles() => _particles?.Play();

    public SoundClip? GetAudioClip() => _audio;
}
