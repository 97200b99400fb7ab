namespace Playhouse.Gameplay;

/// <summary>What a scene needs to play sounds by their names.</summary>
public static class AudioKit
{
    /// <summary>The tracks that every scene with a kit has, beside that of the <see cref="Music"/>.</summary>
    private static readonly string[] _tracks = ["Voice", "Effects", "Ambient"];

    /// <summary>An object "Audio" with the services of all players, who may lie anywhere in the scene.</summary>
    /// <param name="groups">Each with its id and its sounds, such as <c>("answer", ["right", ("wrong", "boing")])</c>.</param>
    public static SceneObject AddAudioKit(this SceneObject root, params (string Id, NamedSound[] Sounds)[] groups) =>
        root.AddAudioKit(new SoundLibrary { _groups = [.. groups.Select(group => MakeGroup(group.Id, group.Sounds))] });

    /// <summary>Adds a kit for sounds that have playlists by language, or a mix of their own.</summary>
    public static SceneObject AddAudioKit(this SceneObject root, SoundLibrary library)
    {
        _ = Music.Group;
        foreach (var track in _tracks)
            MixGroup.Master.Add(track);

        var data = new SoundDataProvider { _library = library };
        var clips = new AudioClipProviderAsync();
        var factory = new AudioSourceFactory();
        var sources = new AudioSourceProvider { _factory = factory };
        var binder = new DependencyContainer
        {
            _soundDataProvider = data,
            _clipProvider = clips,
            _sourceProvider = sources,
            // It may go only after this scene has come.
            _scenes = [ConstantScenes.TransitionScene],
        };
        return root.Add("Audio", binder, data, clips, sources, new SceneObject("Sources", factory));
    }

    public static SoundItem AddSoundItem(this SceneObject parent, string group, string sound) =>
        parent.Add(new SoundItem { _soundIdentifier = new SerializedSoundIdentifier(group, sound) });

    /// <summary>Adds an item that gives any of these sounds each time.</summary>
    public static RandomSoundItem AddRandomSoundItem(this SceneObject parent, string group, params string[] sounds) =>
        parent.Add(new RandomSoundItem { _soundIdentifiers = Identify(group, sounds) });

    /// <summary>Lists sounds of a group for a <see cref="CrossFadingSoundPlayer"/>.</summary>
    public static SoundItems AddSoundItems(this SceneObject parent, string group, params string[] sounds) =>
        parent.Add(new SoundItems { _soundIdentifier = Identify(group, sounds) });

    /// <summary>Adds a sequence: <c>AddSoundSequence(new("words", "hello"), new("words", "bear"))</c>.</summary>
    public static SequenceSoundItems AddSoundSequence(this SceneObject parent, params SequenceSoundItem[] items)
    {
        foreach (var item in items)
            parent.Add(item);
        return parent.Add(new SequenceSoundItems { _soundItems = items });
    }

    private static SoundGroup MakeGroup(string id, NamedSound[] sounds) => new()
    {
        _groupId = id,
        _defaultPlayList = new SoundPlayList { _soundMap = [.. sounds.Select(sound => new SoundData(sound.Clip, id, sound.Id))] },
    };

    private static ISoundIdentifier[] Identify(string group, string[] sounds) =>
        [.. sounds.Select(sound => new SerializedSoundIdentifier(group, sound))];
}
