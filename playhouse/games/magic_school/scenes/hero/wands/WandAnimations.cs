/*
 * Turns each magic wand into a chain of animator states: a cast, two or three clips of enjoyment
 * and a bow. All passes Wand the type, the light color, the behaviour for the magic and the clips,
 * and the states find one another by name. AddProps puts props, sounds and wands on the raccoon.
 * Its wands are keyed by the same MagicWandType that the cast state gives to
 * AnimatorHeroEnableWandOnEnter, so a new wand needs an entry in both places.
 */
using static Playhouse.Games.MagicSchool.WandCommonAnimations;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with each wand: it swings it, enjoys the magic for some twelve seconds, and bows.</summary>
internal static class WandAnimations
{
    /// <summary>
    /// Each wand needs a behaviour object of its own, since Wand writes the delay into it. The
    /// spread runs that iterator right away, so the delays are set once this list exists.
    /// </summary>
    public static MachineState[] All { get; } =
    [
        .. Wand(MagicWandType.RedWand, "#ffb25a", new AnimatorMagicWandEnableFireworks(), WandFireworksAnimations.Clip, Claps, Marvels),
        .. Wand(MagicWandType.Orange, "#ffb25a", new AnimatorMagicWandEnableButterflies(), Marvels, WandButterfliesAnimations.Clip, Dances),
        .. Wand(MagicWandType.Yellow, "#ffe27a", new AnimatorMagicWandEnableMagicLines(),
            WandLinesAnimations.Shows, WandLinesAnimations.Follows),
        .. Wand(MagicWandType.Green, "#b5ec7a", new AnimatorMagicWandEnableFrogs(), Marvels, WandFrogsAnimations.Clip, Claps),
        .. Wand(MagicWandType.Cyan, "#9be8f5", new AnimatorMagicWandEnableBubbles(), Dances, WandBubblesAnimations.Clip, Marvels),
        .. Wand(MagicWandType.Blue, "#8fc4ff", new AnimatorMagicWandEnableHurricane(), WandWhirlwindAnimations.Clip, Conducts, Dances),
        .. Wand(MagicWandType.Purple, "#c9a8ff", new AnimatorMagicWandEnableGhosts(), WandGhostsAnimations.Clip, Marvels, Claps),
        .. Wand(MagicWandType.Pink, "#ffabd0", new AnimatorMagicWandEnableBalloons(), Conducts, WandBalloonsAnimations.Clip, Claps),
    ];

    public static HeroSoundItem[] Sounds =>
    [
        HeroVoice.Of(HeroSoundType.MagicWands_Amazing),
        HeroVoice.Of(HeroSoundType.MagicWands_Fright),
        HeroVoice.Of(HeroSoundType.MagicWands_JumpScare),
        HeroVoice.Of(HeroSoundType.MagicWands_Magic),
    ];

    /// <summary>Adds to the raccoon what is seen only in these answers. All of it is hidden.</summary>
    /// <returns>The wands in its paw.</returns>
    public static HeroMagicWand[] AddProps(Figure raccoon)
    {
        foreach (var sound in (string[])["wand-sing", "wand-clap", "wand-dance", "wand-farewell"])
            raccoon.AddSound(sound);
        WandFireworksAnimations.AddProps(raccoon);
        WandButterfliesAnimations.AddProps(raccoon);
        WandLinesAnimations.AddProps(raccoon);
        WandFrogsAnimations.AddProps(raccoon);
        WandBubblesAnimations.AddProps(raccoon);
        WandWhirlwindAnimations.AddProps(raccoon);
        WandBalloonsAnimations.AddProps(raccoon);
        return raccoon.AddWands(
            (MagicWandType.RedWand, "magic-wand-red-wand"),
            (MagicWandType.Orange, "magic-wand-orange"),
            (MagicWandType.Yellow, "magic-wand-yellow"),
            (MagicWandType.Green, "magic-wand-green"),
            (MagicWandType.Cyan, "magic-wand-cyan"),
            (MagicWandType.Blue, "magic-wand-blue"),
            (MagicWandType.Purple, "magic-wand-purple"),
            (MagicWandType.Pink, "magic-wand-pink"));
    }

    /// <param name="light">The color of its magic.</param>
    private static IEnumerable<MachineState> Wand(MagicWandType type, string light, DelayedOnEnter magic, params Clip[] enjoys)
    {
        magic._delay = Flick;
        var name = $"MagicWand{type}";
        var casts = ElementReaction.To(name, Casts(Color.Parse(light)), new AnimatorHeroEnableWandOnEnter { _magicWandType = type }, magic);
        // The copy leads to the first clip and leaves casts unchanged, so the transitions it got
        // from ElementReaction.To are still there for the bow.
        yield return casts with { Transitions = [Next(0)] };
        for (var i = 0; i < enjoys.Length; i++)
            yield return new(name + i, enjoys[i]) { Transitions = [Next(i + 1)] };
        // Takes the number after the last clip, which is where that clip's Next points. Yellow has
        // two clips, so it runs MagicWandYellow, MagicWandYellow0 and MagicWandYellow1, then bows
        // in MagicWandYellow2 and leaves as a reaction of one state would.
        yield return new(name + enjoys.Length, Bows) { Transitions = casts.Transitions };

        Transition Next(int state) => new(name + state) { Blend = 0.15f };
    }
}
