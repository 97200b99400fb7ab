namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each food.</summary>
internal static class FoodAnswers
{
    /// <summary>Times as quick as its movements are written.</summary>
    private const float Appetite = 1.08f;

    public static MachineState[] All { get; } =
    [
        Eats("FoodPizza", FoodPizza.Clip),
        Eats("FoodDonut", FoodDonut.Clip),
        Eats("FoodIceCream", FoodIceCream.Clip),
        Eats("FoodBroccoli", FoodBroccoli.Clip),
        Eats("FoodCake", FoodCake.Clip),
        Eats("FoodHamburger", FoodHamburger.Clip),
        Eats("FoodPepper", FoodPepper.Clip),
        Eats("FoodCupCake", FoodCupCake.Clip),
    ];

    public static HeroSoundItem[] Sounds =>
    [
        HeroVoice.Of(HeroSoundType.Flight_ChewingStart),
        HeroVoice.Of(HeroSoundType.Flight_Chewing),
        HeroVoice.Of(HeroSoundType.Flight_ChewingFinish),
        HeroVoice.Of(HeroSoundType.Flight_Fun),
    ];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    public static void AddProps(Figure raccoon)
    {
        HeroPaws.AddTo(raccoon);
        raccoon.AddFace();
        FoodPizza.AddProps(raccoon);
        FoodDonut.AddProps(raccoon);
        FoodIceCream.AddProps(raccoon);
        FoodBroccoli.AddProps(raccoon);
        FoodCake.AddProps(raccoon);
        FoodHamburger.AddProps(raccoon);
        FoodPepper.AddProps(raccoon);
        FoodCupCake.AddProps(raccoon);
    }

    private static MachineState Eats(string food, Clip clip) => HeroAnswer.To(food, clip) with { Speed = Appetite };
}
