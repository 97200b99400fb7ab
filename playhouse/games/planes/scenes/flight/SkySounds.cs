/*
 * Gives a flight its sounds by hanging them under the scene's root: the music, two loops for the
 * wind and for space, and the sounds of the road. AddTo chooses the song by the world's name and
 * type. The loops run from the start at volume zero, and the heights given to AltitudeVolume
 * decide how loud each becomes.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The music of a world and of the stars, and the wind.</summary>
internal static class SkySounds
{
    private static readonly string[] _cosmicTunes = ["cosmos-a", "cosmos-b"];

    public static void AddTo(SceneObject root, PlaneWorld world)
    {
        root.Add("Music",
            new MusicPlayerByIslandType { _musicData = [new MusicData(SongsOf(world), world.Type)] },
            new SoundSource { Group = Music.Tunes },
            new ExternalMusic { _takeOverSeconds = 1.5f },
            new CosmicMusicController { _clips = [.. _cosmicTunes.Select(Content.Sound)] });
        // The two cross between 55 and 75: the wind, loudest at 40, is gone at 75, just where the
        // hum, heard from 55 on, is loudest.
        AddLoop(root, "wind-high", volume: 0.35f, from: 5, to: 40, until: 75);
        AddLoop(root, "cosmos-hum", volume: 0.3f, from: 55, to: 75);
        var sounds = new PlanesSound { _clips = [Content.Sound("roll-out"), Content.Sound("take-off")] };
        var homeMusic = new ExternalMusic { _clips = [Content.Sound("airfield")] };
        root.Add("Road", new SoundSource(), sounds, homeMusic, new RoadSounds { _sounds = sounds, _homeMusic = homeMusic });
    }

    /// <summary>
    /// The world's name is part of the sound's name, so a new world needs a sound of its own.
    /// </summary>
    private static Template SongsOf(PlaneWorld world) => new($"Songs of {world.Name}",
        () => new SceneObject("Songs", new LocationMusicData { _musicClips = [Content.Sound($"sky-{world.Name}")] }));

    /// <param name="from">The height from which on it is heard.</param>
    /// <param name="to">Where it is loudest.</param>
    /// <param name="until">Where it is over.</param>
    private static void AddLoop(SceneObject root, string sound, float volume, float from, float to, float until = float.PositiveInfinity) =>
        root.Add(sound,
            new SoundSource { Clip = Content.Sound(sound), Loops = true, PlayOnEnable = true, Volume = 0 },
            new AltitudeVolume { _volume = volume, _from = from, _to = to, _until = until });
}
