namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each food.</summary>
internal static class FoodAnimations
{
    /// <summary>Times as quick as its movements are written.</summary>
    private const float Appetite = 1.08f;

    public static MachineState[] All { get; } =
    [
        Eats("FoodPizza", PizzaAnimations.Clip),
        Eats("FoodDonut", DonutAnimations.Clip),
        Eats("FoodIceCream", IceCreamAnimations.Clip),
        Eats("FoodBroccoli", BroccoliAnimations.Clip),
        Eats("FoodCake", CakeAnimations.Clip),
        Eats("FoodHamburger", HamburgerAnimations.Clip),
        Eats("FoodPepper", PepperAnimations.Clip),
        Eats("FoodCupCake", CupCakeAnimations.Clip),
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
        PizzaAnimations.AddProps(raccoon);
        DonutAnimations.AddProps(raccoon);
        IceCreamAnimations.AddProps(raccoon);
        BroccoliAnimations.AddProps(raccoon);
        CakeAnimations.AddProps(raccoon);
        HamburgerAnimations.AddProps(raccoon);
        PepperAnimations.AddProps(raccoon);
        CupCakeAnimations.AddProps(raccoon);
    }

    private static MachineState Eats(string food, Clip clip) => ElementReaction.To(food, clip) with { Speed = Appetite };
}
