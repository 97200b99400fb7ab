using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>The managers of the game's sounds, each with its branch of the mix.</summary>
internal static class AudioTemplates
{
    public static Template Sfx => new(AudioManager.Sfx, static () => Make(ShapesMixer.Voice));

    public static Template Music => new(AudioManager.Music, static () => Make(ShapesMixer.Music));

    /// <summary>The manager of what is said. The music steps back for it.</summary>
    public static Template Voice => new(AudioManager.Voice, static () => Make(ShapesMixer.Voice, new MusicDucker()));

    private static SceneObject Make(MixGroup group, params ReadOnlySpan<SceneItem> more)
    {
        var player = new AudioPlayer();
        var manager = new SceneObject("Audio", more);
        manager.Add(new SceneObject("Etalon", new SoundSource { Group = group }, player) { Active = false });
        manager.Add(new AudioManager { _Etalon = player });
        return manager;
    }
}
