/*
 * Gathers the potion reactions into one list of animator states, one list of voice items and one
 * call that puts their props on the raccoon. A potion with a single clip becomes one state through
 * ElementReaction.To, while the blue and the mixed color potions become runs of states through
 * InTurn. The clips address props by name, so AddProps has to run before they can show them.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each potion.</summary>
internal static class PotionAnimations
{
    /// <summary>
    /// Built once, when the class is initialised. The ice steps join without a blend because
    /// Shivers ends in the pose in which Frozen begins. Splash states carry their index, as in
    /// PotionsMixColor0, and the default color comes back on leaving the mirror state.
    /// </summary>
    public static MachineState[] All { get; } =
    [
        ElementReaction.To("PotionsOrange", FireBreathAnimations.Clip),
        .. ElementReaction.InTurn(blend: 0,
            ElementReaction.To("PotionsBlue", IceBlockAnimations.Shivers),
            new("PotionsBlueFrozen", IceBlockAnimations.Frozen),
            new("PotionsBlueThaws", IceBlockAnimations.Thaws) { Behaviours = [new AnimatorHeroPlayIceParticlesOnEnter()] }),
        ElementReaction.To("PotionsYellow", HiccupsAnimations.Clip),
        .. ElementReaction.InTurn(blend: 0.06f,
        [
            ElementReaction.To("PotionsMixColor", ColorChangeAnimations.Tickles),
            .. ColorChangeAnimations.Splashes.Select((clip, i) =>
                new MachineState($"PotionsMixColor{i}", clip) { Behaviours = [new AnimatorHeroChangeRandomColorOnEnter()] }),
            new("PotionsMixColorMirror", ColorChangeAnimations.Admires)
            {
                Behaviours = [new AnimatorHeroChangeRandomColorOnEnter(), new AnimatorHeroChangeDefaultColorOnExit()],
            },
        ]),
        ElementReaction.To("PotionsGreen", TailAnimations.Clip),
        ElementReaction.To("PotionsPink", BunnyEarsAnimations.Clip),
        ElementReaction.To("PotionsPurple", BeardAnimations.Clip),
        ElementReaction.To("PotionsRed", RedFaceAnimations.Clip),
    ];

    public static HeroSoundItem[] Sounds =>
    [
        .. FireBreathAnimations.Sounds, .. IceBlockAnimations.Sounds, .. HiccupsAnimations.Sounds,
        .. TailAnimations.Sounds, .. BunnyEarsAnimations.Sounds, .. BeardAnimations.Sounds, .. RedFaceAnimations.Sounds,
    ];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    public static void AddProps(Figure raccoon)
    {
        FireBreathAnimations.AddProps(raccoon);
        IceBlockAnimations.AddProps(raccoon);
        HiccupsAnimations.AddProps(raccoon);
        ColorChangeAnimations.AddProps(raccoon);
        BunnyEarsAnimations.AddProps(raccoon);
        BeardAnimations.AddProps(raccoon);
        RedFaceAnimations.AddProps(raccoon);
    }
}
