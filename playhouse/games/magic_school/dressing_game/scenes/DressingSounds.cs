/*
 * Builds the music object with a playlist for each room below it, and a click object whose event
 * plays the shell's click sound.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>Each room's tune, and the game's click.</summary>
internal static class DressingSounds
{
    private const float TuneVolume = 0.6f;

    public static void Add(SceneObject root)
    {
        var music = root.Add("Music", new DressingSceneMusicPlayer());
        AddTune(music, SceneName.Menu, "menu");
        AddTune(music, SceneName.Dressing, $"{DressingGame.Pack}/dressing-room");
        root.Add("Click", new ListenerClick()).Get<ListenerClick>()!._playSound.Add(UIController.PlayClickSound);
    }

    /// <summary>
    /// The child is named after the room, as in "Menu", and that name alone ties the tune to it
    /// here.
    /// </summary>
    private static void AddTune(SceneObject music, SceneName room, string tune) =>
        music.Add($"{room}", new Playlist { Clips = [Content.Sound(tune)], Group = Music.Group, Volume = TuneVolume });
}
