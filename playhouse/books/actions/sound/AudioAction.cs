namespace Playhouse.Books;

/// <summary>Plays a sound: that of a node, one of its own, or one that goes on while pages turn.</summary>
public sealed class AudioAction : BaseAction
{
    internal bool loop;

    /// <summary>Its start stops all other sounds of the scene that are marked like this.</summary>
    internal bool singleton;

    /// <summary>Goes on while pages turn.</summary>
    internal bool global;

    /// <summary>The kind of sound that the reader can switch off.</summary>
    internal string? tag;

    internal string? audioKey;
    internal bool playing;
    internal GlobalAudio.SubAudio? globalSubAudio;

    private SoundClip? _clip;

    /// <summary>There only while it plays.</summary>
    private SoundSource? _own;

    private float? _volume;

    /// <summary>Multiplied with the reader's volume for this kind of sound. That of its node, until something sets it.</summary>
    public float Volume
    {
        get => _volume ?? NodeVolume;
        set
        {
            if (Volume == value)
                return;
            _volume = value;
            PassOnVolume();
            globalSubAudio.Alive()?.Volume = value;
        }
    }

    internal SoundSource? audioSource => targetNode?.audioComponent?.audioSource ?? _own;

    /// <summary>For a global sound it counts twice: books are mixed for that.</summary>
    private float NodeVolume => targetNode?.audioComponent?.volume is not { } volume ? 1 : global ? volume * volume : volume;

    private bool IsWanted => player.audioManager.Get(tag);

    /// <summary>A switched-off sound effect plays on muted, since nobody wants to hear it later. Other sounds pause instead.</summary>
    private bool RunsUnheard => !loop && tag == AudioManager.Effects;

    private bool MaySound => !scene.IsPaused && (IsWanted || RunsUnheard);

    private GlobalAudio globalAudio => project.SceneObject.GetBelow<GlobalAudio>() ?? GlobalAudio.Make(player);

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        player.assetsManager.Register<SoundClip>(scene, audioKey, Take);
    }

    protected override void ReadSettings(Table data)
    {
        loop = data.Get("loop", false);
        singleton = data.Get("singleton", false);
        global = data.Get("global", false);
        tag = data["tag"] as string;
        if (data.GetTable("audio") is not { } audio)
            return;
        audioKey = audio.GetTable("locales")?.GetTable(player.locale)?["key"] as string ?? audio["key"] as string;
        // Copies come when it is loaded already.
        _clip = player.assetsManager.GetAsset<SoundClip>(audioKey);
    }

    public override void Start()
    {
        if (singleton)
            foreach (var other in scene.allSceneActions)
                if (other != this && other is AudioAction { singleton: true } rival)
                    rival.Stop();
        if (global)
            PlayGlobally();
        else
            Play();
        InvokeRelations("Start");
        if (!global && !playing)
            Complete();
    }

    public override void Stop()
    {
        if (global)
            globalAudio.Stop();
        var wasPlaying = playing;
        StopPlaying();
        if (wasPlaying)
            InvokeRelations("Stop");
    }

    /// <summary>A global sound goes on.</summary>
    public override void StopPlaying()
    {
        if (!playing)
            return;
        playing = false;
        player.audioManager.onAudioVolumeChange -= PassOnVolume;
        player.audioManager.onChange -= OnTagStateChange;
        audioSource?.Stop();
        _own?.SceneObject.Destroy();
        _own = null;
    }

    public override void ResetAction()
    {
        base.ResetAction();
        if (targetNode?.audioComponent == null)
            return;
        Volume = NodeVolume;
        _volume = null;
    }

    public override void Pause()
    {
        base.Pause();
        PauseAudio();
    }

    public override void Unpause()
    {
        base.Unpause();
        UnpauseAudio();
    }

    public override void Update()
    {
        if (playing && audioSource is not ({ IsPlayingClip: true } or { IsPaused: true }))
            Complete();
    }

    public void PauseAudio()
    {
        if (playing)
            audioSource?.Pause();
    }

    /// <summary>It goes on resting while something lies over the scene, and while the reader doesn't want to hear its kind.</summary>
    public void UnpauseAudio()
    {
        if (playing && MaySound)
            audioSource?.Resume();
    }

    private void OnTagStateChange(string changedTag, bool isOn)
    {
        UpdateMute();
        if (MaySound)
            UnpauseAudio();
        else
            PauseAudio();
    }

    private void Take(SoundClip? clip)
    {
        _clip = clip;
        _own?.Clip = clip;
    }

    private void Play()
    {
        StopPlaying();
        if (targetNode?.audioComponent is { } component)
            component.Play(loop, Volume);
        else if (_clip != null)
            PlayOwn(_clip);
        else
            return;
        playing = true;
        player.audioManager.onAudioVolumeChange += PassOnVolume;
        player.audioManager.onChange += OnTagStateChange;
        PassOnVolume();
        UpdateMute();
        if (!MaySound)
            PauseAudio();
    }

    private void PlayOwn(SoundClip clip)
    {
        _own = scene.SceneObject.Add("audio").Add(new SoundSource { Clip = clip, Loops = loop, Group = scene.AudioGroup });
        _own.Play();
    }

    private void UpdateMute()
    {
        if (playing && RunsUnheard)
            audioSource?.Mute = !IsWanted;
    }

    private void PlayGlobally()
    {
        var component = targetNode?.audioComponent;
        if ((component?.GetAudioKey() ?? audioKey) is { Length: > 0 } key)
            globalSubAudio = globalAudio.Play(key, loop, _volume * component?.volume ?? Volume, component?.pitch ?? 1, tag, Complete);
    }

    private void PassOnVolume()
    {
        if (playing)
            audioSource?.Volume = Volume * player.audioManager.VolumeByTag(tag);
    }
}
