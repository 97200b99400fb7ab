namespace Playhouse.Shell;

/// <summary>Notes, under an object's name, that the child has heard its introduction.</summary>
public sealed class PlayedIntroductionSpeechStateSetter : Component
{
    internal SceneObject _gameAsset = null!;

    public void SetPlayedState() => VoiceOverSpeechPreferences.SetPlayedIntroductionSpeechState(_gameAsset.Name, true);
}
