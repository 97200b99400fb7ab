/*
 * Gathers the states, sounds and props of the single crystal reactions into one list or call each.
 * SchoolRaccoon calls AddProps while it is built, before it adds the Animator, so the clips' props
 * exist by the time anything plays.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each crystal.</summary>
internal static class CrystalAnimations
{
    /// <summary>
    /// Reactions that offer several states are spread into the list, the others give one each. A
    /// new reaction also needs its line in AddProps if its clip switches props on.
    /// </summary>
    public static MachineState[] All { get; } =
    [
        .. SootyFireAnimations.States,
        MouseSizeAnimations.State,
        RainbowEyesAnimations.State,
        .. VanishingAnimations.States,
        GiantAnimations.State,
        FairyWingsAnimations.State,
        BatCapeAnimations.State,
        LevitationAnimations.State,
    ];

    /// <summary>
    /// Builds a new array at each reading. The spelling of the enum member decides the sound's file
    /// name: RoundPotions_HappyBat becomes "round-potions-happy-bat".
    /// </summary>
    public static HeroSoundItem[] Sounds =>
    [
        HeroVoice.Of(HeroSoundType.RoundPotions_GrowSmall),
        HeroVoice.Of(HeroSoundType.RoundPotions_GrowBig),
        HeroVoice.Of(HeroSoundType.RoundPotions_Levitation),
        HeroVoice.Of(HeroSoundType.RoundPotions_Bat),
        HeroVoice.Of(HeroSoundType.RoundPotions_DisapearFinish),
        HeroVoice.Of(HeroSoundType.RoundPotions_DisapearStart),
        HeroVoice.Of(HeroSoundType.RoundPotions_FireOut),
        HeroVoice.Of(HeroSoundType.RoundPotions_FlyFairy),
        HeroVoice.Of(HeroSoundType.RoundPotions_FairyWingsStart),
        HeroVoice.Of(HeroSoundType.RoundPotions_HappyBat),
        HeroVoice.Of(HeroSoundType.RoundPotions_LazerFromEyes),
    ];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    public static void AddProps(Figure raccoon)
    {
        SootyFireAnimations.AddProps(raccoon);
        MouseSizeAnimations.AddProps(raccoon);
        RainbowEyesAnimations.AddProps(raccoon);
        VanishingAnimations.AddProps(raccoon);
        GiantAnimations.AddProps(raccoon);
        FairyWingsAnimations.AddProps(raccoon);
        BatCapeAnimations.AddProps(raccoon);
        LevitationAnimations.AddProps(raccoon);
    }
}
