/*
 * Gathers the states, sounds and props of the single crystal answers. HeroVoice takes Sounds from
 * here into its Items, and from those into its sound group.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each crystal.</summary>
internal static class CrystalAnswers
{
    /// <summary>
    /// Filled once, when the class is initialized, from the states that the answers hold
    /// themselves.
    /// </summary>
    public static MachineState[] All { get; } =
    [
        .. SootyFire.States,
        MouseSize.State,
        RainbowEyes.State,
        .. Vanishing.States,
        Giant.State,
        FairyWings.State,
        BatCape.State,
        Levitation.State,
    ];

    /// <summary>
    /// HeroVoice reads this while it fills its own Items, and the entries call back into
    /// HeroVoice.Of. That works because Of uses none of the static properties that are still being
    /// filled. A sound left out here is missing from the group as well.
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
        SootyFire.AddProps(raccoon);
        MouseSize.AddProps(raccoon);
        RainbowEyes.AddProps(raccoon);
        Vanishing.AddProps(raccoon);
        Giant.AddProps(raccoon);
        FairyWings.AddProps(raccoon);
        BatCape.AddProps(raccoon);
        Levitation.AddProps(raccoon);
    }
}
