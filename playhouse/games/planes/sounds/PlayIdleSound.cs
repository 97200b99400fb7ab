using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>Repeats a sound for as long as its thing is there.</summary>
public sealed class PlayIdleSound : Component
{
    internal Sound _sound = null!;

    /// <summary>Whether its own source plays it. Otherwise the sound comes from where the thing is.</summary>
    internal bool _ownAudioSource;
    internal int _idleSoundIndex;

    /// <summary>Seconds from one sound to the next.</summary>
    internal float _duration = 1;

    private Coroutine? _endlessSound;
    private bool _canPlay;

    protected override void OnEnable()
    {
        _canPlay = true;
        _endlessSound ??= StartCoroutine(PlayEndlessly());
    }

    protected override void OnDisable()
    {
        _canPlay = false;
        _endlessSound?.Stop();
        _endlessSound = null;
    }

    private IEnumerator<Wait> PlayEndlessly()
    {
        while (_canPlay)
        {
            if (_ownAudioSource)
                _sound.PlaySoundByOwnAudioSourceById(_idleSoundIndex);
            else
                _sound.PlayOneClipUsingAudioPoolingByIndex(_idleSoundIndex);
            yield return Wait.Seconds(_duration);
        }
    }
}
