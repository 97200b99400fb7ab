namespace Playhouse.Shell;

/// <summary>Tells the scene whether an object was introduced, as a <see cref="PlayedIntroductionSpeechStateSetter"/> notes it.</summary>
public sealed class OnIntroductionSpeechPlayCountReachedInvoker : OnPlayCountReachedInvoker
{
    internal SceneObject _gameAsset = null!;

    public override void TryInvokeOnPlayCountReached() =>
        (VoiceOverSpeechPreferences.GetPlayedIntroductionSpeechState(_gameAsset.Name) ? PlayCountReached : PlayCountNotReached).Raise();
}
