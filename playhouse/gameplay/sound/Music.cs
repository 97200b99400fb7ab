namespace Playhouse.Gameplay;

/// <summary>Sources for a scene's tunes and sounds.</summary>
internal static class Music
{
    public static MixGroup Group => MixGroup.Master.Add("Music");

    /// <summary>A source for a tune, which the narrator turns down while it speaks.</summary>
    public static SoundSource AddMusic(this SceneObject parent, string name, string? tune = null) =>
        parent.Add(name).Add(new SoundSource { Clip = tune == null ? null : Content.Sound(tune), Loops = true, Group = Group });

    /// <summary>A source with its one clip.</summary>
    public static SoundSource AddSound(this SceneObject parent, string clip) => parent.Add(new SoundSource { Clip = Content.Sound(clip) });
}
