namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the hall and its panel. Each is a sound file of the school.</summary>
internal static class HallSounds
{
    public const string MagicLine = "hall-magic-line";
    public const string DoorRattle = "hall-door-rattle";
    public const string DoorOpen = "hall-door-open";

    public static SoundGroup Group { get; } = new(new(SchoolSounds.Hall),
        new(MagicLine),
        new(DoorRattle),
        new(DoorOpen),
        new("hall-giggle-clothes"),
        new("hall-giggle-potions"),
        new("hall-giggle-flight"),
        new("hall-giggle-crystals"),
        new("hall-giggle-wands"));

    public static void Play(string sound) => new SoundItem(SchoolSounds.Hall, sound).Play();
}
