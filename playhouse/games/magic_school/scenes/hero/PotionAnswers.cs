namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each potion.</summary>
internal static class PotionAnswers
{
    public static MachineState[] All { get; } =
    [
        HeroAnswer.To("PotionsOrange", FireBreath.Clip),
        HeroAnswer.To("PotionsBlue", Movements.Hop),
        HeroAnswer.To("PotionsYellow", Hiccups.Clip),
        HeroAnswer.To("PotionsMixColor", Movements.Hop),
        HeroAnswer.To("PotionsGreen", Movements.Hop),
        HeroAnswer.To("PotionsPink", BunnyEars.Clip),
        HeroAnswer.To("PotionsPurple", BeardGrows.Clip),
        HeroAnswer.To("PotionsRed", RedFace.Clip),
    ];

    public static HeroSoundItem[] Sounds =>
    [
        .. FireBreath.Sounds,
        .. Hiccups.Sounds,
        .. BunnyEars.Sounds,
        .. BeardGrows.Sounds,
        .. RedFace.Sounds,
    ];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    public static void AddProps(Figure raccoon)
    {
        FireBreath.AddProps(raccoon);
        Hiccups.AddProps(raccoon);
        BunnyEars.AddProps(raccoon);
        BeardGrows.AddProps(raccoon);
        RedFace.AddProps(raccoon);
    }
}
