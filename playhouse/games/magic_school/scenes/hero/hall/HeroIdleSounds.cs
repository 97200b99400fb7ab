/*
 * Gathers the voices for the raccoon's idle moments and for touches, each turned into a sound item
 * by HeroVoice.Of. Sounds opens with the laughs taken from Laughs, so a laugh added there lands in
 * both arrays, while the other voices are listed in Sounds alone.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the raccoon when it does something by itself, and when it is touched.</summary>
internal static class HeroIdleSounds
{
    public static readonly HeroSoundType[] Laughs =
    [
        HeroSoundType.Standart_Laugh1, HeroSoundType.Standart_Laugh2, HeroSoundType.Standart_Laugh3, HeroSoundType.Standart_Laugh4,
        HeroSoundType.Standart_Laugh5, HeroSoundType.Standart_Laugh6, HeroSoundType.Standart_Laugh7,
    ];

    /// <summary>
    /// Built once, from Laughs. Static initializers run from top to bottom, so Laughs has to stay
    /// above this property: below it, Laughs would still be null here and Select would throw.
    /// </summary>
    public static HeroSoundItem[] Sounds { get; } =
    [
        .. Laughs.Select(laugh => HeroVoice.Of(laugh)),
        HeroVoice.Of(HeroSoundType.StartAnimation),
        HeroVoice.Of(HeroSoundType.HeroDrag),
        HeroVoice.Of(HeroSoundType.Standart_Joy),
        HeroVoice.Of(HeroSoundType.Standart_Jump),
        HeroVoice.Of(HeroSoundType.Standart_LaughStart),
        HeroVoice.Of(HeroSoundType.Standart_Giggles),
        HeroVoice.Of(HeroSoundType.Standart_LookSide),
        HeroVoice.Of(HeroSoundType.Standart_ShowCloud),
        HeroVoice.Of(HeroSoundType.Standart_ShowSides),
        HeroVoice.Of(HeroSoundType.Standart_Sleep),
        HeroVoice.Of(HeroSoundType.Standart_SplashHands),
    ];
}
