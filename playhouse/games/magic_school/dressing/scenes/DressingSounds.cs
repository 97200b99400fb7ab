using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>Each room's tune, the footlights' notes, and the game's click.</summary>
internal static class DressingSounds
{
    /// <summary>A scale, whose sounds are called as its lamps.</summary>
    public const string Notes = "notes";

    private const float TuneVolume = 0.6f;

    public static void AddTo(SceneObject root)
    {
        var music = root.Add("Music", new DressingSceneMusicPlayer());
        foreach (var (room, tune) in ((SceneName, string)[])[(SceneName.Menu, "dressing-stage"), (SceneName.Dressing, "dressing-room")])
            music.Add($"{room}", new Playlist { Clips = [Content.Sound(tune)], Group = Music.Group, Volume = TuneVolume });

        var kit = root.AddAudioKit((Notes, [.. Footlights.Lamps]));
        kit.Add(new AudioLocalizationSetter { _audioProvider = kit.Get<AudioClipProviderAsync>()! });
        root.Add("Click").Add(new ListenerClick())._playSound.Add(UIController.PlayClickSound);
    }
}
