/*
 * Squirt emits a burst of drops and then calls RandomSound, which puts a drawn clip into the
 * single sound source, so OnStart must have built the random source before either runs.
 */
namespace Playhouse.Games.Boats;

/// <summary>A hamster's ketchup bottle, which never sounds the same twice in a row.</summary>
public sealed class HamsterKetchupController : Component
{
    internal SoundSource _audioSource = null!;
    internal SoundClip[] _audioClips = [];
    internal ParticleEmitter _ketchup = null!;

    private const int DropCount = 9;

    private URandom _random = null!;

    /// <summary>
    /// The bounds are indexes, so three clips give 0 to 2; with no clips RandomSound returns before
    /// it draws.
    /// </summary>
    protected override void OnStart() => _random = new URandom(0, _audioClips.Length - 1);

    public void Squirt()
    {
        _ketchup.Emit(DropCount);
        RandomSound();
    }

    public void RandomSound()
    {
        if (_audioClips.Length == 0)
            return;
        _audioSource.Stop();
        _audioSource.Clip = _audioClips[_random.Next()];
        _audioSource.Play();
    }

    public void EnableAudioSourceFromAnimation() => _audioSource.Enabled = true;

    public void DisableAudioSourceFromAnimation() => _audioSource.Enabled = false;
}
