namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the hall and its panel. Each is a sound file of the school.</summary>
internal static class HallSounds
{
    public static SoundGroup Group { get; } = new(
        new(SchoolSounds.Hall),
        new("hall-magic-line"),
        new("hall-door-open"),
        new("hall-door-rattle"),
        new("hall-giggle-clothes"),
        new("hall-giggle-potions"),
        new("hall-giggle-flight"),
        new("hall-giggle-crystals"),
        new("hall-giggle-wands"),
        new("panel-open"),
        new("panel-close"),
        new("element-take"),
        new("element-back"),
        new("element-empty"),
        new("element-new"),
        new("curtain-close"),
        new("curtain-open"));
}
