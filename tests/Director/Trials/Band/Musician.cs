using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Band;

/// <summary>
/// Moves as long as its player sounds, however that ends: its animator has a state that is called like each sound, and "rest" for silence.
/// </summary>
internal sealed class Musician : Component
{
    internal BaseSoundPlayer _player = null!;
    internal ParticleEmitter _notes = null!;

    private ISoundIdentifier? _sound;

    public bool WasHeard { get; private set; }

    private ISoundIdentifier? Sound => _player.IsPlaying ? _player.PlayingSound : null;

    protected internal override void OnFrame()
    {
        if (Sound != _sound)
            Begin();
    }

    /// <summary>Its present movement from the start. To be called when the same sound may have begun again.</summary>
    public void Begin()
    {
        _sound = Sound;
        if (_sound == null)
        {
            Get<Animator>()!.Play("rest", blend: 0.25f);
            _notes.Stop();
            return;
        }
        Get<Animator>()!.PlayFrom(_sound.GetSoundId(), 0, blend: 0.05f);
        _notes.Play();
        if (!WasHeard)
            _notes.SceneObject.BurstStars(_notes.Transform.Position + (0, 0.8f));
        WasHeard = true;
    }
}
