namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the hall and its panel. Each is a sound file of the school.</summary>
internal static class HallSounds
{
    public static SoundGroup Group { get; } = new(new(SchoolSounds.Hall), [.. MagicSounds.All.Select(sound => new SoundName(sound))]);
}
