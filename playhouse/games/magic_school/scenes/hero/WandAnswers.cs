namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each wand.</summary>
internal static class WandAnswers
{
    public static MachineState[] All { get; } =
    [
        HeroAnswer.To("MagicWandRedWand", Movements.Hop),
        HeroAnswer.To("MagicWandOrange", Movements.Hop),
        HeroAnswer.To("MagicWandYellow", Movements.Hop),
        HeroAnswer.To("MagicWandGreen", Movements.Hop),
        HeroAnswer.To("MagicWandCyan", Movements.Hop),
        HeroAnswer.To("MagicWandBlue", Movements.Hop),
        HeroAnswer.To("MagicWandPurple", Movements.Hop),
        HeroAnswer.To("MagicWandPink", Movements.Hop),
    ];

    public static HeroSoundItem[] Sounds => [];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    public static void AddProps(Figure raccoon)
    {
    }
}
