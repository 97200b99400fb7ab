namespace Playhouse.Shell;

/// <summary>Tells the scene whether a phrase was heard often enough, in this run and all before.</summary>
public class OnPlayCountReachedInvoker : Component
{
    internal bool _canInvokeAtStart = true;
    internal SpeechDataContainer _speechDataContainer = null!;
    internal SpeechType _speechType;
    internal int _comparePlayCount = 1;
    internal SceneEvent PlayCountNotReached = new();
    internal SceneEvent PlayCountReached = new();

    protected override void OnStart()
    {
        if (_canInvokeAtStart)
            TryInvokeOnPlayCountReached();
    }

    public virtual void TryInvokeOnPlayCountReached()
    {
        var isBelow = HasReachedPlayCount(_speechDataContainer.CurrentSpeechDataKey, _speechType, _comparePlayCount);
        (isBelow ? PlayCountNotReached : PlayCountReached).Raise();
    }

    /// <summary>Mind the sense: true while the stored count is still below <paramref name="playCount"/>.</summary>
    protected virtual bool HasReachedPlayCount(string key, SpeechType type, int playCount) =>
        VoiceOverSpeechPreferences.GetSpeechPlayCount(key, type) < playCount;
}
