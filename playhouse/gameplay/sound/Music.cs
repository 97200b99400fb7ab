namespace Playhouse.Gameplay;

/// <summary>Sources for a scene's tunes and sounds.</summary>
public static class Music
{
    /// <summary>In dB: our tunes leave room for a game's sounds.</summary>
    private const float TuneLevel = -3;

    /// <summary>All that plays in it, or in a group below it, steps back while a voice speaks.</summary>
    public static MixGroup Group => MixGroup.Master.Add("Music");

    /// <summary>The group of all tunes, a little quieter than sounds.</summary>
    public static MixGroup Tunes
    {
        get
        {
            var tunes = Group.Add("Tunes");
            tunes.Volume = TuneLevel;
            return tunes;
        }
    }

    /// <summary>A source that loops a tune once it is played.</summary>
    public static SoundSource AddMusic(this SceneObject parent, string name, string? tune = null) =>
        parent.Add(name).Add(new SoundSource { Clip = tune == null ? null : Content.Sound(tune), Loops = true, Group = Tunes });

    /// <summary>A source with its one clip.</summary>
    public static SoundSource AddSound(this SceneObject parent, string clip) => parent.Add(new SoundSource { Clip = Content.Sound(clip) });
}
