namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the hall, its panel and its magic. Each is a sound file of the school.</summary>
internal static class HallSounds
{
    private static readonly string[] _own =
    [
        "hall-magic-line",
        "hall-door-open",
        "hall-door-rattle",
        "hall-giggle-clothes",
        "hall-giggle-potions",
        "hall-giggle-flight",
        "hall-giggle-crystals",
        "hall-giggle-wands",
        "panel-open",
        "panel-close",
        "element-take",
        "element-back",
        "element-empty",
        "element-new",
        "curtain-close",
        "curtain-open",
    ];

    public static SoundGroup Group { get; } =
        new(new(SchoolSounds.Hall), [.. _own.Concat(MagicSounds.All).Select(sound => new SoundName(sound))]);

    public static void Play(string sound) => new SoundItem(SchoolSounds.Hall, sound).Play();
}
