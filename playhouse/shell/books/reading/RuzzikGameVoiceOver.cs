using Playhouse.Books;

namespace Playhouse.Shell;

/// <summary>
/// Greets a child who comes from the penguin's island to his book: after the narrator, and only while the first page is open.
/// </summary>
public sealed class RuzzikGameVoiceOver : Component
{
    internal Player _player = null!;
    internal SpeechPlayer speechPlayer = null!;

    /// <summary>Seconds of silence before it speaks.</summary>
    internal float _initialDelay = 0.8f;

    /// <summary>Raised when another book is open, or the child comes from elsewhere.</summary>
    internal readonly SceneEvent NotRuzzikGameLoaded = new();

    private bool _canPlayOnRuzzik;

    private bool IsNarrated => _player.CurrentScene is not { IsNarrated: false };

    protected override void OnWake()
    {
        _canPlayOnRuzzik = UserPreferences.Instance.IsPreviousSceneMenu && PlayerManager.IsRuzzik;
        _player.OnDoneSceneChange += TryPlayRuzzikSpeech;
    }

    protected override void OnDestroy()
    {
        _player.OnDoneSceneChange -= TryPlayRuzzikSpeech;
        _player.OnStartSceneChange -= Hush;
    }

    /// <summary>To be called when the first page stands.</summary>
    public void TryPlayRuzzikSpeech()
    {
        _player.OnDoneSceneChange -= TryPlayRuzzikSpeech;
        if (!_canPlayOnRuzzik)
        {
            NotRuzzikGameLoaded.Raise();
            return;
        }
        _player.OnStartSceneChange += Hush;
        StartCoroutine(Greet());
    }

    private IEnumerator<Wait> Greet()
    {
        for (var silence = 0f; silence < _initialDelay; silence = IsNarrated ? 0 : silence + Clock.UnscaledFrameTime)
            yield return Wait.NextFrame;
        speechPlayer.PlaySpeech();
        yield return Wait.Until(() => IsNarrated);
        Hush();
    }

    private void Hush()
    {
        StopCoroutines();
        speechPlayer.Get<CancelSpeechSignalDispatcher>()!.Dispatch();
    }
}
