using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Says what players ask of its type. Requests are not queued: without a cancel between them, they sound together.</summary>
public sealed class VoiceOverSpeechSpeaker : Component
{
    internal SpeakerType _speakerType;

    /// <summary>It speaks through the sources of this one's object.</summary>
    internal SoundsPlayer? _soundPlayer;

    private readonly Dictionary<string, SpeechClipLoad> _clipLoadOperations = [];
    private readonly List<CancellationTokenSource> _requests = [];

    /// <summary>True from a request until its last clip has ended, also while a clip is loading.</summary>
    public bool IsBusy => _requests.Count > 0;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<PlaySingleSpeechSignal>(), PlaySingleSpeech);
        ListenUntilDisabled(Signals.Get<PlayCombinedSpeechSignal>(), PlayCombinedSpeech);
        ListenUntilDisabled(Signals.Get<CancelSpeakerSpeechSignal>(), CancelSpeech);
    }

    protected override void OnDestroy() => CancelSpeech(_speakerType);

    public void PlaySingleSpeech(string key, SpeechLocalizableData? data, SpeakerType speakerType, SpeechType speechType) =>
        PlayCombinedSpeech(key, data, speakerType, [speechType]);

    /// <summary>Skips the types that the speech lacks, and ends at a clip that can't be loaded.</summary>
    public void PlayCombinedSpeech(string key, SpeechLocalizableData? data, SpeakerType speakerType, SpeechType[] speechTypes)
    {
        if (speakerType == _speakerType && data != null)
            PlayRequest(key, data, speechTypes).Forget();
    }

    /// <summary>Alternatives are picked anew from here on. What sounds is left to a <see cref="SpeakerVolumeFader"/>.</summary>
    public void CancelSpeech(SpeakerType speakerType)
    {
        if (speakerType != _speakerType)
            return;
        foreach (var request in _requests)
            request.Cancel();
        foreach (var load in _clipLoadOperations.Values)
            load.Release();
        _requests.Clear();
        _clipLoadOperations.Clear();
    }

    private async Task PlayRequest(string key, SpeechLocalizableData data, SpeechType[] types)
    {
        using var request = new CancellationTokenSource();
        _requests.Add(request);
        try
        {
            foreach (var type in types)
            {
                if (!MayGoOn(request.Token))
                    return;
                if (GetSpeechClip(key, data, type) is not { } load)
                    continue;
                if (load.Pack != null)
                    await load.Pack;
                if (!MayGoOn(request.Token) || load.Clip is not { } clip)
                    return;
                await Say(key, type, clip, request.Token);
            }
        }
        finally
        {
            _requests.Remove(request);
        }
    }

    private bool MayGoOn(CancellationToken token) => IsRunning && !token.IsCancellationRequested;

    private SpeechClipLoad? GetSpeechClip(string key, SpeechLocalizableData data, SpeechType type)
    {
        if (Array.Find(data.SpeechClipData, phrase => phrase.SpeechType == type) is not { ClipsReferences: [_, ..] names })
            return null;
        var identifier = $"{key}{data.SpeechDataLocaleType}{type}";
        if (!_clipLoadOperations.TryGetValue(identifier, out var load))
            _clipLoadOperations.Add(identifier, load = new SpeechClipLoad(Chance.Pick(names)));
        return load;
    }

    private async Task Say(string key, SpeechType type, SoundClip clip, CancellationToken token)
    {
        if (_soundPlayer.Alive() is not { } player)
            return;
        player.PlaySound(clip, 1);
        VoiceOverSpeechPreferences.IncrementSpeechPlayCount(key, type);
        await Wait.RealSeconds(clip.Seconds).Or(token, OnCancel.Continue);

        // The next scene must not take the end of this phrase for that of its own.
        if (!IsGone)
            Signals.Get<SpeechCompletedSignal>().Dispatch(key, type);
    }
}
