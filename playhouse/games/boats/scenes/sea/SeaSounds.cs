using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>What is heard all the way: the songs of the port to which the boat sails, wind and waves.</summary>
internal static class SeaSounds
{
    private const float Soft = 0.25f;

    public static void AddTo(SceneObject root)
    {
        root.Add("Music", new MusicPlayerByIslandType
        {
            // Opened alone, the scene gets its boat as it wakes.
            HookOrder = 2,
            _musicData = [.. Ports.All.Select(static port => new MusicData(SongsOf(port), port.World))],
        }, new SoundSource { Group = Music.Tunes }, new CommonMusicPlayer());
        foreach (var loop in (string[])["sea-wind", "harbor-waves"])
            root.Add(loop, new SoundSource { Clip = Content.Sound(loop), Loops = true, PlayOnEnable = true, Volume = Soft });
        root.Add("Water in the ears", new LowPass(), new LowPassFilterController());
    }

    private static Template SongsOf(Port port) => new($"Songs of {port.Name}",
        () => new SceneObject("Songs", new LocationMusicData { _musicClips = [.. port.Songs.Select(Content.Sound)] }));
}
