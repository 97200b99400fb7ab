/*
 * Lists the animator states for the potions, together with the voice items and props that go with
 * them. A potion with one clip gets one state from HeroAnswer.To; blue and the color mix are
 * chains made by HeroAnswer.InTurn, whose first member is itself a To state that carries the
 * potion's name.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each potion.</summary>
internal static class PotionAnswers
{
    /// <summary>
    /// Each splash and the mirror state pick a random color on entry, and in this list the mirror
    /// state alone restores the default on exit, so it has to stay last in its chain.
    /// </summary>
    public static MachineState[] All { get; } =
    [
        HeroAnswer.To("PotionsOrange", FireBreath.Clip),
        .. HeroAnswer.InTurn(blend: 0,
            HeroAnswer.To("PotionsBlue", FrozenInIce.Shivers),
            new("PotionsBlueFrozen", FrozenInIce.Frozen),
            new("PotionsBlueThaws", FrozenInIce.Thaws) { Behaviours = [new AnimatorHeroPlayIceParticlesOnEnter()] }),
        HeroAnswer.To("PotionsYellow", Hiccups.Clip),
        .. HeroAnswer.InTurn(blend: 0.06f,
        [
            HeroAnswer.To("PotionsMixColor", ColorsChange.Tickles),
            .. ColorsChange.Splashes.Select((clip, i) =>
                new MachineState($"PotionsMixColor{i}", clip) { Behaviours = [new AnimatorHeroChangeRandomColorOnEnter()] }),
            new("PotionsMixColorMirror", ColorsChange.Admires)
            {
                Behaviours = [new AnimatorHeroChangeRandomColorOnEnter(), new AnimatorHeroChangeDefaultColorOnExit()],
            },
        ]),
        HeroAnswer.To("PotionsGreen", TailGrows.Clip),
        HeroAnswer.To("PotionsPink", BunnyEars.Clip),
        HeroAnswer.To("PotionsPurple", BeardGrows.Clip),
        HeroAnswer.To("PotionsRed", RedFace.Clip),
    ];

    /// <summary>
    /// Evaluated into a new array on each read; the color mix supplies no items.
    /// </summary>
    public static HeroSoundItem[] Sounds =>
    [
        .. FireBreath.Sounds, .. FrozenInIce.Sounds, .. Hiccups.Sounds,
        .. TailGrows.Sounds, .. BunnyEars.Sounds, .. BeardGrows.Sounds, .. RedFace.Sounds,
    ];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    public static void AddProps(Figure raccoon)
    {
        FireBreath.AddProps(raccoon);
        FrozenInIce.AddProps(raccoon);
        Hiccups.AddProps(raccoon);
        ColorsChange.AddProps(raccoon);
        BunnyEars.AddProps(raccoon);
        BeardGrows.AddProps(raccoon);
        RedFace.AddProps(raccoon);
    }
}
