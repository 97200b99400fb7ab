namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's sounds. Each belongs to one of its doings, beside whose movements it is listed.</summary>
internal static class HeroVoice
{
    public static HeroSoundItem[] Items { get; } =
    [
        .. HeroLife.Sounds, .. WardrobeMoves.Sounds,
        .. PotionAnswers.Sounds, .. CrystalAnswers.Sounds, .. FoodAnswers.Sounds, .. WandAnswers.Sounds,
    ];

    public static SoundGroup Group { get; } = new(new(SchoolSounds.Hero), [.. Items.Select(item => item.Sound.SoundName)]);

    /// <summary>The file is named after the doing: "potions-beard-grow" for <c>Potions_BeardGrow</c>.</summary>
    public static HeroSoundItem Of(HeroSoundType type) =>
        new(type, new SoundItem(SchoolSounds.Hero, FileNames.Of($"{type}")));
}
