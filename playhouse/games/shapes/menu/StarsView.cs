/*
 * Plays star animators one by one, each with the clip at the same index. ShowStars resets
 * everything through HideStars, then runs AppearInTurn as a coroutine, whose handle lets HideStars
 * stop a run still under way. The audio manager is held from OnExpose to OnDispose.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Stars that appear one after the other, each with its note.</summary>
public sealed class StarsView : CascadingComponent
{
    /// <summary>The states of a star's animator.</summary>
    internal const string Idle = "Idle";

    /// <inheritdoc cref="Idle"/>
    internal const string Appearance = "Appearance";

    internal Animator?[] _starAnimators = [];
    internal SoundClip?[] _starAudioClips = [];
    internal SoundClip? _finalSound;

    /// <summary>Seconds from one star to the next.</summary>
    internal float _period = 0.5f;

    private AudioManager? _audioManager;
    private Coroutine? _stars;

    protected override void OnExpose()
    {
        base.OnExpose();
        _audioManager = IoC.Resolve<AudioManager>(AudioManager.Sfx);
        HideStars();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _audioManager = null;
    }

    public void ShowStars()
    {
        HideStars();
        _stars = StartCoroutine(AppearInTurn());
        _audioManager?.SimplePlay(_finalSound);
    }

    public void HideStars()
    {
        // Stopped before the animators are reset, or the old run would go on waking stars.
        _stars?.Stop();
        _stars = null;
        foreach (var star in _starAnimators)
            star?.Play(Idle, blend: 0);
    }

    private IEnumerator<Wait> AppearInTurn()
    {
        for (var i = 0; i < _starAnimators.Length; i++)
        {
            _starAnimators[i]?.PlayFrom(Appearance, 0);
            // Stars beyond the end of the clip array get a null clip instead of an exception.
            _audioManager?.SimplePlay(_starAudioClips.ElementAtOrDefault(i));
            // With 0.5, three stars start at about 0, 0.5 and 1 second.
            yield return Wait.Seconds(_period);
        }
    }
}
