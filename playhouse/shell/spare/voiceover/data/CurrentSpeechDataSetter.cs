namespace Playhouse.Shell;

/// <summary>Gives a player that has nothing to say the speech that was chosen last, as by a picture of the scene before.</summary>
public sealed class CurrentSpeechDataSetter : Component
{
    internal SpeechPlayer _speechPlayer = null!;

    protected override void OnWake()
    {
        if (_speechPlayer.Container.CurrentLocalizableData != null)
            return;
        var key = VoiceOverSpeechPreferences.GetCurrentSpeechData();
        _speechPlayer.SetCurrentSpeechData(key == "" ? null : Configurations.Get<SpeechData>(key));
    }
}
