namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each food.</summary>
internal static class FoodAnswers
{
    public static MachineState[] All { get; } =
    [
        HeroAnswer.To("FoodPizza", FoodPizza.Clip),
        HeroAnswer.To("FoodDonut", FoodDonut.Clip),
        HeroAnswer.To("FoodIceCream", FoodIceCream.Clip),
        HeroAnswer.To("FoodBroccoli", FoodBroccoli.Clip),
        HeroAnswer.To("FoodCake", FoodCake.Clip),
        HeroAnswer.To("FoodHamburger", FoodHamburger.Clip),
        HeroAnswer.To("FoodPepper", FoodPepper.Clip),
        HeroAnswer.To("FoodCupCake", FoodCupCake.Clip),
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
        FoodPaws.AddTo(raccoon);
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
}
