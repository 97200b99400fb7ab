using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The school's sound groups and the tunes of its rooms.</summary>
internal static class SchoolSounds
{
    /// <summary>Everything that the raccoon utters, and what is heard of its magic.</summary>
    public const string Hero = "Hero";

    /// <summary>What is heard of the hall and its panel.</summary>
    public const string Hall = "Hall";

    public static Template[] Managers => [new Template("Audio", MakeAudio)];

    private static SceneObject MakeAudio()
    {
        var audio = new SceneObject("Audio");
        foreach (var room in SchoolRoom.All)
        {
            var tune = Content.Sound($"{MagicSchoolGame.Pack}/{room.Tune}");
            audio.Add($"{room.Name}", new Playlist { Clips = [tune], Group = Music.Group, Volume = 0.6f });
        }
        foreach (var group in (SoundGroup[])[HeroVoice.Group, HallSounds.Group])
            audio.Add(group.GroupName.Name, new SoundSet { Variations = [.. group.SoundNames.Select(Load).OfType<SoundClip>()] });
        return audio;
    }

    private static SoundClip? Load(SoundName sound) => Content.FindSound($"{MagicSchoolGame.Pack}/{sound.NameToPlay}");
}
