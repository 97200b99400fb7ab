namespace Playhouse.Shell;

/// <summary>Tells the scene that one phrase of its container's speech is over, by its end or by a cancel.</summary>
public sealed class SpeechCompletedEventInvoker : Component
{
    internal SpeechDataContainer _speechDataContainer = null!;
    internal SpeechType _speechType;
    internal SceneEvent SpeechCompleted = new();

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<SpeechCompletedSignal>(), Hear);

    private void Hear(string key, SpeechType type)
    {
        if (key == _speechDataContainer.CurrentSpeechDataKey && type == _speechType)
            SpeechCompleted.Raise();
    }
}
