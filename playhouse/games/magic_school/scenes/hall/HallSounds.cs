namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the hall and its panel. Each is a sound file of the school.</summary>
internal static class HallSounds
{
    public static SoundGroup Group { get; } = new(
        new(SchoolSounds.Hall),
        new("panel-open"), new("panel-close"),
        new("element-take"), new("element-back"), new("element-empty"), new("element-new"),
        new("curtain-close"), new("curtain-open"));
}
