/*
 * Builds one four-second clip in which the wind blows until Whirl, the figure spins until Land and
 * then stands dizzy while small stars circle its head. The clip is put together once, when the
 * class is first used, from fixed keys and from the two iterators, Spins and Circling. It reaches
 * the stars and the two sounds only by name, so AddProps has to be called on a figure before the
 * clip plays on it. Most tracks take their times from Whirl and Land, which keeps them together
 * when these move.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon leans into the wind, until that whirls it around.</summary>
internal static class WandWhirlwindAnimations
{
    /// <summary>
    /// AddProps and Circling both append the index, giving wand-dizzy-0 to wand-dizzy-2. Were the
    /// two to differ, the keys would find no star.
    /// </summary>
    private const string Dizzy = "wand-dizzy-";
    private const int Stars = 3;

    private const float Whirl = 1.7f;
    /// <summary>
    /// Land minus Whirl is 0.9, just three rounds of 0.3 in Spins. Change either by something other
    /// than a multiple of 0.3, and the last round no longer ends on Land.
    /// </summary>
    private const float Land = 2.6f;

    public static Clip Clip { get; } = Holding("whirlwind", 4,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.3f, 1.75f, -0.2f, -62), new(0.8f, 1.79f, -0.16f, -70), new(1.3f, 1.75f, -0.2f, -62),
            new(Whirl, 1.95f, 0.7f, -50), new(Land, 1.95f, 0.7f, -50), new(Land + 0.2f, 1.75f, -0.2f, -40), WandPaw.Ready(4)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.3f, 0.4f, 1.25f), new(0.8f, 0.44f, 1.2f), new(1.3f, 0.4f, 1.25f),
            new(Whirl, 1.95f, 0.7f), new(Land, 1.95f, 0.7f), new(Land + 0.3f, 1.2f, -0.2f), HeroPaws.Hang(3.8f)),

        // The wind comes from the left.
        Turn(Whole, [(0, 0), (0.3f, 13), .. ToAndFro(1.1f, 5, 14, 10, at: 0.35f), (Whirl, 0), (Land, 0), (Land + 0.3f, 6), (3.2f, -6),
            (3.6f, 4), (4, 0)]),
        Move(Whole, (0.3f, 0, 0), (Whirl - 0.1f, 0.09f, 0), (2.1f, 0.04f, 0.16f), (Land, 0, 0)),
        Scale(Middle, [(Whirl, 1, 1), .. Spins()]),
        Stretch("body", (0, 1), (0.3f, 0.95f), (Whirl, 0.95f), (Whirl + 0.2f, 1.1f), (Land, 1.05f), (Land + 0.08f, 0.86f),
            (Land + 0.3f, 1)),
        Turn("head", [(0, 0), (0.3f, -8), .. ToAndFro(1.1f, 7, -9, -5, at: 0.35f), (Whirl, 0), (Land, 0), (Land + 0.3f, 12), (3.2f, -12),
            (3.6f, 8), (4, 0)]),
        Turn("ear-left", [(0, 0), .. ToAndFro(1.4f, 10, -46, -26, at: 0.25f), (Land, 0), (Land + 0.1f, 30), (4, 0)]),
        Turn("ear-right", [(0, 0), .. ToAndFro(1.4f, 10, -66, -44, at: 0.25f), (Land, 0), (Land + 0.1f, -30), (4, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(1.4f, 8, -70, -54, at: 0.25f), (Whirl + 0.1f, 30), (Land, 30), (Land + 0.2f, -10), (4, 0)]),
        Scale("tail", (0.2f, 1), (0.35f, 1.08f, 0.94f), (Whirl, 1)),
        Turn("leg-left", (0, 0), (0.3f, -10), (Whirl, -10), (Whirl + 0.2f, -24), (Land, 0)),
        Turn("leg-right", (0, 0), (0.3f, 16), (Whirl, 16), (Whirl + 0.2f, 24), (Land, 0)),
        Scale("mouth*", [(0.2f, 1), .. ToAndFro(1.3f, 9, (1.5f, 1.1f), (1.2f, 1.4f), at: 0.3f), (Whirl, 1.4f), (Land, 1)]),
        Scale("pupil*", (Land - 0.1f, 1), (Land, 0.6f), (3.7f, 0.6f), (4, 1)),
        Gaze((0, -1, 0), (Whirl, -1, 0), (Land, 1, 0), (2.8f, 0, 1), (3, -1, 0), (3.2f, 0, -1), (3.4f, 1, 0), (3.6f, 0, 1), (3.8f, 0, 0)),
        Lids((0, "half"), (Whirl, "closed"), (Land, "open"), (3.7f, "closed"), (3.8f, "open")),
        Mouth((0, "open"), (Land, "o"), (3.7f, "open")),
        .. Circling(),
        Hear("wand-wind", 0.1f),
        Hear("wand-dizzy", Land),
    ]);

    public static void AddProps(Figure raccoon)
    {
        for (var i = 0; i < Stars; i++)
            raccoon.AddProp(raccoon.Part("head"), Dizzy + i, at: (286, 60),
                new SpriteRenderer { Sprite = Content.Art("shared/little-star"), Color = Color.Parse("#ffd34e"), Order = 2 });
        raccoon.AddSound("wand-wind");
        raccoon.AddSound("wand-dizzy");
    }

    /// <summary>Three times around, which is seen as growing thin and wide.</summary>
    private static IEnumerable<Key> Spins()
    {
        const float Round = 0.3f;
        // Rounds begin at 1.7, 2.0 and 2.3. The margin of 0.1 keeps float rounding from letting in
        // a fourth at about 2.6, which would spin on after the landing.
        for (var time = Whirl; time < Land - 0.1f; time += Round)
        {
            // Stepped holds this width until the next key, so it jumps from 0.3 to -0.3 and the
            // figure is never squeezed to nothing. In the first round that happens between 1.769
            // and 1.781.
            yield return new(time + Round * 0.23f, 0.3f, 1, Interpolation.Stepped);
            yield return (time + Round * 0.27f, -0.3f, 1);
            yield return (time + Round * 0.5f, -1, 1);
            yield return new(time + Round * 0.73f, -0.3f, 1, Interpolation.Stepped);
            yield return (time + Round * 0.77f, 0.3f, 1);
            yield return (time + Round, 1, 1);
        }
    }

    private static IEnumerable<ClipItem> Circling()
    {
        // Eight steps make a circle, so sixteen take each star around twice between 2.7 and 3.8.
        // The arrays hold one more key than there are steps, for both ends of the way.
        const int Steps = 16;
        for (var i = 0; i < Stars; i++)
        {
            var (ways, sizes) = (new Key[Steps + 1], new Key[Steps + 1]);
            for (var step = 0; step <= Steps; step++)
            {
                // The stars start a third of a circle apart. Without the cast, i / Stars would be
                // an integer division, and all three would lie on one another. A star at the
                // lowest point, where sin is -1, has the size 1.9, and at the highest 1.1, which
                // makes the flat ring look deep.
                var (sin, cos) = MathF.SinCos(MathF.Tau * (i / (float)Stars + step / 8f));
                var time = Calc.Lerp(Land + 0.1f, 3.8f, step / (float)Steps);
                (ways[step], sizes[step]) = ((time, 0.24f * cos, 0.05f * sin), (time, 1.5f - 0.4f * sin));
            }
            yield return Switch(Dizzy + i, (Land + 0.1f, true), (3.8f, false));
            yield return Move(Dizzy + i, ways);
            yield return Scale(Dizzy + i, sizes);
        }
    }
}
