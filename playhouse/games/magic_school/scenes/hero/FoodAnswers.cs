namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each food.</summary>
internal static class FoodAnswers
{
    public static MachineState[] All { get; } =
    [
        HeroAnswer.To("FoodPizza", Movements.Hop),
        HeroAnswer.To("FoodDonut", Movements.Hop),
        HeroAnswer.To("FoodIceCream", Movements.Hop),
        HeroAnswer.To("FoodBroccoli", Movements.Hop),
        HeroAnswer.To("FoodCake", Movements.Hop),
        HeroAnswer.To("FoodHamburger", Movements.Hop),
        HeroAnswer.To("FoodPepper", Movements.Hop),
        HeroAnswer.To("FoodCupCake", Movements.Hop),
    ];

    public static HeroSoundItem[] Sounds => [];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    public static void AddProps(Figure raccoon)
    {
    }
}
