using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>What is heard all the way: the songs of the port to which the boat sails, wind and waves.</summary>
internal static class SeaSounds
{
    private const float Soft = 0.25f;

    private static readonly (IslandType World, string[] Songs)[] _songs =
    [
        (IslandType.BoatStandart, ["sea-1", "sea-2", "sea-3"]),
        (IslandType.BoatIndustrial, ["sea-2", "sea-3", "sea-1"]),
        (IslandType.BoatPirate, ["sea-3", "sea-2", "sea-1"]),
        (IslandType.BoatMorphing, ["sea-2", "sea-1", "sea-3"]),
        (IslandType.BoatSuperhero, ["sea-3", "sea-1", "sea-2"]),
    ];

    public static void AddTo(SceneObject root)
    {
        root.Add("Music", new MusicPlayerByIslandType
        {
            // Opened alone, the scene gets its boat as it wakes.
            HookOrder = 2,
            _musicData = [.. _songs.Select(world => new MusicData(SongsOf(world), world.World))],
        }, new SoundSource { Group = Music.Tunes }, new CommonMusicPlayer());
        foreach (var loop in (string[])["sea-wind", "harbour-waves"])
            root.Add(loop, new SoundSource { Clip = Content.Sound(loop), Loops = true, PlayOnEnable = true, Volume = Soft });
        root.Add("Water in the ears", new LowPass(), new LowPassFilterController());
    }

    private static Template SongsOf((IslandType World, string[] Songs) world) => new($"Songs of {world.World}",
        () => new SceneObject("Songs", new LocationMusicData { _musicClips = [.. world.Songs.Select(Content.Sound)] }));
}
