namespace Playhouse.Gameplay;

/// <summary>
/// Plays named sounds through sources of its own, with clips that it borrows. A stop ends all that was asked for before, also what
/// is still loading, and hands its clips back. A request that nobody stopped does so itself when its sound has ended.
/// </summary>
public abstract class BaseSoundPlayer : Component
{
    /// <summary>The mix group that it is heard through, by its name or the end of its path; empty for the whole mix.</summary>
    internal string _track = "";

    private readonly List<SoundSource> _sources = [];
    private IAudioSourceProvider? _sourceProvider;
    private IAudioClipProviderAsync _audioClipProvider = null!;
    private CancellationTokenSource _stopPlaying = new();

    /// <summary>True while a sound plays or waits for its scheduled start.</summary>
    public bool IsPlaying => _sources.Exists(static source => source.IsPlaying);

    /// <summary>The component has started, and has its source.</summary>
    private protected bool IsReady => _sources.Count > 0;

    private protected SoundSource Source => _sources[0];

    /// <summary>The sound of the latest request; null after a stop.</summary>
    internal ISoundIdentifier? PlayingSound { get; private protected set; }

    /// <summary>Canceled by the next stop.</summary>
    private protected CancellationToken Stopped => _stopPlaying.Token;

    protected override void OnWake() => Inject();

    protected override void OnEnable()
    {
        var channel = Bus.GetChannel<SoundPlayersChannel>();
        ListenUntilDisabled(channel.GetSignal<SoundPlayersChannel.StopSoundGroupSignal>(), StopSoundsGroup);
        ListenUntilDisabled(channel.GetSignal<SoundPlayersChannel.StopSoundTrackSignal>(), StopSoundTrack);
    }

    protected override void OnStart() => AddSource();

    protected override void OnDestroy()
    {
        Stop();
        // They may lie below other objects.
        foreach (var source in _sources)
            source.SceneObject.Destroy();
    }

    /// <summary>Silences what plays now, for good. A sequence goes on with its next sound.</summary>
    public void Pause()
    {
        foreach (var source in _sources)
            source.Stop();
    }

    public virtual void Stop()
    {
        PlayingSound = null;
        _stopPlaying.Cancel();
        _stopPlaying = new CancellationTokenSource();
        foreach (var source in _sources)
            source.Stop();
        HandBackAll();
    }

    protected virtual void Inject()
    {
        _sourceProvider = DependencesBuilderProxy.Instance.ResolveDependence<IAudioSourceProvider>();
        _audioClipProvider = DependencesBuilderProxy.Instance.ResolveDependence<IAudioClipProviderAsync>()!;
    }

    /// <summary>Requests may come before it has started. False when it was stopped or has gone meanwhile.</summary>
    private protected async Task<bool> GetsReady()
    {
        var stopped = Stopped;
        if (!IsReady)
            await Wait.Until(() => IsReady || IsGone);
        if (IsGone || stopped.IsCancellationRequested)
            return false;
        ReplaceLostSources();
        return true;
    }

    /// <summary>Plays a sound in place of all others. Ends when the sound has, however that happens.</summary>
    private protected async Task PlayAlone(ISoundIdentifier sound)
    {
        Stop();
        var stopped = Stopped;
        PlayingSound = sound;
        if (await Borrow(sound, stopped) is not { } clip)
            return;
        var source = Source;
        source.Clip = clip;
        source.Play();
        await Wait.While(() => source.IsPlayingClip).Or(stopped, OnCancel.Continue);
        if (!stopped.IsCancellationRequested)
            HandBack(source);
    }

    /// <summary>Null when the clip is missing, or comes too late to be played.</summary>
    private protected async Task<SoundClip?> Borrow(ISoundIdentifier sound, CancellationToken stopped)
    {
        var clip = await _audioClipProvider.Get(sound);
        var isLate = stopped.IsCancellationRequested || _sources.Exists(static source => source.IsGone);
        if (clip == null || !isLate)
            return clip;
        _audioClipProvider.Dispose(clip);
        var isReplaced = stopped.IsCancellationRequested && PlayingSound != null;
        if (!isReplaced && !IsGone)
            Log.Warn($"Can't play sound {clip.Name}: its source was destroyed or the play stopped");
        return null;
    }

    private protected void HandBack(SoundClip clip) => _audioClipProvider.Dispose(clip);

    /// <summary>The clip on a source is a borrowed one: who takes it off hands it back.</summary>
    private protected void HandBack(SoundSource source)
    {
        if (source.Clip is not { } clip)
            return;
        source.Clip = null;
        HandBack(clip);
    }

    private protected void HandBackAll()
    {
        foreach (var source in _sources)
            HandBack(source);
    }

    /// <summary>A source that doesn't play, made if there is none.</summary>
    private protected SoundSource FreeSource() => _sources.Find(static source => !source.IsPlaying) ?? AddSource();

    /// <summary>A source goes with the object that it was attached to.</summary>
    private void ReplaceLostSources()
    {
        for (var i = _sources.Count - 1; i >= 0; i--)
        {
            if (!_sources[i].IsGone)
                continue;
            HandBack(_sources[i]);
            _sources.RemoveAt(i);
        }
        if (!IsReady)
            AddSource();
    }

    private SoundSource AddSource()
    {
        if (_sourceProvider == null)
            throw new InvalidOperationException("the scene has no audio kit: give it one with AddAudioKit");
        var source = _sourceProvider.Get(_track);
        source.Transform.SetParent(Transform);
        source.Transform.Position = Vector3.Zero;
        _sources.Add(source);
        return source;
    }

    private void StopSoundsGroup(string groupId)
    {
        if (PlayingSound?.GetGroupId() == groupId)
            Stop();
    }

    private void StopSoundTrack(string trackName)
    {
        if (_sources.Exists(source => source.Group?.Name == trackName))
            Stop();
    }
}
