/*
 * Supplies WardrobeStates with a single clip for each thing the figure does while it is dressed.
 * Three clips are made here, with the voice as part of the two loops, and the others are borrowed
 * from Movements, TapMoves and RestMoves.
 */
using static Playhouse.Games.MagicSchool.HeroPose;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>How the raccoon moves while it is dressed.</summary>
internal static class WardrobeMoves
{
    public static HeroSoundItem[] Sounds =>
    [
        HeroVoice.Of(HeroSoundType.ClothDropSuccess),
        HeroVoice.Of(HeroSoundType.Dressing_Displeased),
        HeroVoice.Of(HeroSoundType.Dressing_No),
        HeroVoice.Of(HeroSoundType.Dressing_Watching),
        HeroVoice.Of(HeroSoundType.Dressing_Pleased),
        HeroVoice.Of(HeroSoundType.Dressing_Yes),
    ];

    public static Clip Rests => Movements.Blinking;

    public static Clip LooksForward { get; } = Loop("looks-forward", 1.6f,
    [
        Stretch("body", ToAndFro(1.6f, 4, 1, 1.05f)),
        Lift("head", (0, 0.014f)),
        Turn("head", ToAndFro(1.6f, 1, 4, -4)),
        .. Ears((0, -10)),
        .. Arms(ToAndFro(1.6f, 4, 30, 42)),
        Turn("tail", ToAndFro(1.6f, 4, 8, -12)),
        Mouth((0, "open")),
        HeroAnswer.Say(0, HeroSoundType.Dressing_Watching),
    ]);

    /// <summary>
    /// Only the head moves, between 8 and 12. The single keys at 0 hold the rest of the pose for
    /// the whole loop.
    /// </summary>
    public static Clip Doubts { get; } = Loop("doubts", 2.4f,
    [
        Stretch("body", (0, 0.97f)),
        Turn("head", ToAndFro(2.4f, 1, 8, 12)),
        Turn("ear-left", (0, 30)), Turn("ear-right", (0, 8)),
        .. Arms((0, -16)),
        Lids((0, "half")),
        Mouth((0, "sad")),
        HeroAnswer.Say(0, HeroSoundType.Dressing_No),
    ]);

    /// <summary>
    /// Arms, head and tail are back at 0 by 1.3, so resting can follow without a jump.
    /// </summary>
    public static Clip Pleased { get; } = Act("pleased-with-it", 1.3f,
    [
        .. Leap((0.1f, 0.45f, 0.08f)),
        .. Arms((0, 0), (0.25f, 70), (0.6f, 40), (1.3f, 0)),
        Turn("head", (0, 0), (0.3f, -8), (0.8f, 8), (1.3f, 0)),
        Turn("tail", [(0, 0), .. ToAndFro(1, 3, 8, -12, at: 0.1f), (1.3f, 0)]),
        Lids((0.1f, "happy"), (1.1f, null)),
        Mouth((0.05f, "open"), (1.1f, null)),
    ]);

    public static Clip Tickled => TapMoves.All[0];

    /// <summary>
    /// Taken by its place, so reordering RestMoves.Idles changes what is seen here.
    /// </summary>
    public static Clip Bored => RestMoves.Idles[1];
}
