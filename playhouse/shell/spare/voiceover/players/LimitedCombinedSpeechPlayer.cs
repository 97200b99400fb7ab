namespace Playhouse.Shell;

/// <summary>Changes to other phrases, usually fewer, once the child has heard the main one often enough.</summary>
public sealed class LimitedCombinedSpeechPlayer : CombinedSpeechPlayer
{
    internal SpeechType[] _onLimitExpiredSpeechTypes = [];
    internal SpeechType _mainSpeechType;
    internal int _defaultSpeechPlayCountLimit = 5;

    public override void PlaySpeech()
    {
        var count = VoiceOverSpeechPreferences.GetSpeechPlayCount(Container.CurrentSpeechDataKey, _mainSpeechType);
        Play(count < _defaultSpeechPlayCountLimit ? _speechTypes : _onLimitExpiredSpeechTypes);
    }
}
