using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Band;

/// <summary>
/// Moves as long as its player sounds, however that ends: its animator has a state that is called like each sound, and "rest" for silence.
/// </summary>
internal sealed class Musician : Component, IPointerDown
{
    internal BaseSoundPlayer _player = null!;

    /// <summary>The group that all its sounds belong to.</summary>
    internal string _group = "";

    /// <summary>Plays single sounds over those of its player.</summary>
    internal SoundPlayer _flourishes = null!;
    internal ParticleEmitter _notes = null!;
    internal ClipPlayer _rug = null!;

    private ISoundIdentifier? _sound;

    public bool WasTouched { get; private set; }

    /// <summary>A flourish that outlasts it isn't cut short.</summary>
    private ISoundIdentifier? Sound => _player.IsPlaying ? _player.PlayingSound : _flourishes.IsPlaying ? _sound : null;

    protected internal override void OnFrame()
    {
        if (Sound != _sound)
            Begin();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!WasTouched)
            SceneObject.BurstStars(pointer.WorldPoint);
        WasTouched = true;
    }

    /// <summary>Its present movement from the start. To be called when the same sound may have begun again.</summary>
    public void Begin()
    {
        _sound = Sound;
        if (_sound == null)
        {
            Get<Animator>()!.Play("rest", blend: 0.4f);
            _notes.Stop();
            return;
        }
        Get<Animator>()!.PlayFrom(_sound.GetSoundId(), 0, blend: 0.05f);
        _notes.Play();
    }

    /// <summary>Over all that it plays, with the movement that is called like it.</summary>
    public void PlayOneShot(ISoundItem sound)
    {
        _flourishes.PlayOneShot(sound);
        Get<Animator>()!.PlayFrom(sound.GetIdentifier().GetSoundId(), 0, blend: 0.05f);
        _notes.Emit(1);
    }
}
