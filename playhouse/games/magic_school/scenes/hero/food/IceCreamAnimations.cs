/*
 * Builds one 5.2-second clip in which the raccoon eats an ice cream, freezes, thaws, eats on and
 * begs for more, and puts the matching props, particles and sounds on a figure. Clip is built
 * once, when the class is initialised, from the beat constants and the shared paw keys; AddProps
 * works on the figure it is given. The two meet only through string names, so a figure needs
 * AddProps before the clip can show the cone, the frost or the snow. Many key times are offsets
 * from the beats, but others are plain numbers that stay put when a beat is moved.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>Eaten much too fast: the cold goes to the raccoon's head. Then it wants more.</summary>
internal static class IceCreamAnimations
{
    /// <summary>
    /// Carry, Move, Bites and Scale each add tracks for this one prop, so a change to when it is
    /// held, bitten or shrunk has to be made in all four.
    /// </summary>
    private const string Cone = "food-ice-cream";
    /// <summary>
    /// Visible from 1.25 to 2.9. Its height is down to a tenth at the very moment it is switched
    /// off, so it melts away instead of vanishing.
    /// </summary>
    private const string Frost = "food-frost";
    private const string Chill = "food-chill";
    private const string Flakes = "food-flakes";
    private const string Breath = "food-cold-breath";

    /// <summary>
    /// First bite: the paws, the dip of the head, the closing mouth and the chewing sound all have
    /// a key at this time.
    /// </summary>
    private const float Bite = 0.85f;
    /// <summary>
    /// The cold strikes. Frost and flakes start here with the sound, the chill follows 0.1 later
    /// and the breath 0.4 later, so the effects build up in turn.
    /// </summary>
    private const float Freeze = 1.25f;
    /// <summary>
    /// The thaw. The shivers of head, tail and mouth start at a fixed 1.5 and last 1.2, so they run
    /// to 2.7 and this beat must stay after that. The tremble of the whole figure is derived
    /// instead: it starts at 1.35 and lasts 2.8 - 1.25 - 0.2 = 1.35, which also ends at 2.7.
    /// </summary>
    private const float Warm = 2.8f;
    private const float Ask = 3.75f;
    /// <summary>
    /// The last bite, where the cone has shrunk to half size. The begging paw has its final key at
    /// Ask + 0.75 and both paws meet again at Last - 0.12, so Ask and Last must lie more than 0.87
    /// apart for the keys to stay in order; now it is 1.1.
    /// </summary>
    private const float Last = 4.85f;

    /// <summary>
    /// Paw keys shared by both arms and, through their Up value, by the cone, so that food and paws
    /// rise and fall together. The list must stop at Ask, because each user goes on with its own
    /// keys from Ask + 0.16. It must also stand above Clip: static initialisers run from top to
    /// bottom, and Clip would otherwise spread a null list.
    /// </summary>
    private static readonly HeroPaws[] _eats =
    [
        new(0.16f, 0.34f, -0.65f), new(0.4f, 0.34f, -0.7f), new(0.6f, 0.34f, -0.6f), new(Bite, 0.34f, -0.3f), new(Freeze, 0.34f, -0.65f),
        new(Warm, 0.34f, -0.65f), new(2.98f, 0.34f, -0.4f), new(3.12f, 0.34f, -0.65f), new(3.27f, 0.34f, -0.4f), new(3.45f, 0.34f, -0.6f),
        new(Ask, 0.34f, -0.6f),
    ];

    /// <summary>
    /// Carry gets no paw keys here, since the arms part ways after Ask and are written out with
    /// Hold. The right paw stays still from 3.91 to 4.6, just as long as the cone is held out
    /// beside it, while the left one swings between two poses. Effects are scaled down around the
    /// times at which they are switched off, and each sound shares its beat with the change in the
    /// face.
    /// </summary>
    public static Clip Clip { get; } = Act("ice-cream", 5.2f,
    [
        .. HeroPaws.Carry(Cone, Last, end: 5.15f),
        // One paw holds out the empty cone, the other begs.
        .. HeroPaws.Hold("arm-left", [HeroPaws.Hang(0), .. _eats, new(Ask + 0.16f, 1.15f, 0.25f), new(Ask + 0.35f, 1.1f, 0.4f),
            new(Ask + 0.55f, 1.15f, 0.25f), new(Ask + 0.75f, 1.1f, 0.4f), new(Last - 0.12f, 0.5f, -0.3f), new(Last, 0.34f, 0.1f),
            HeroPaws.Hang(5.15f)]),
        .. HeroPaws.Hold("arm-right", [HeroPaws.Hang(0), .. _eats, new(Ask + 0.16f, 1.26f, -0.18f), new(Last - 0.25f, 1.26f, -0.18f),
            new(Last - 0.12f, 0.5f, -0.3f), new(Last, 0.34f, 0.1f), HeroPaws.Hang(5.15f)]),
        Move(Cone, [(0, 0, 0.1f * Unit), .. _eats.Select(paws => new Key(paws.Time, 0, paws.Up * Unit)),
            (Ask + 0.16f, 1.3f * Unit, 0.36f * Unit), (Last - 0.25f, 1.3f * Unit, 0.36f * Unit), (Last, 0.1f * Unit, 0.1f * Unit)]),
        .. Bites(Cone, Bite, 3.27f, Last),
        Scale(Cone, [(0, 1.2f), (0.16f, 0.95f, 1.04f), (0.3f, 1), (Ask, 1), (Ask + 0.16f, 1.3f), (Last - 0.25f, 1.3f), (Last - 0.12f, 1),
            (Last, 0.5f)]),

        Switch(Frost, (Freeze, true), (Warm + 0.1f, false)),
        Scale(Frost, (Freeze, 0.7f, 0.4f), (Freeze + 0.14f, 1.2f), (Freeze + 0.26f, 1), (Warm - 0.15f, 1), (Warm + 0.1f, 0.8f, 0.1f)),
        Switch(Chill, (Freeze + 0.1f, true), (Warm + 0.1f, false)),
        Scale(Chill, (Freeze + 0.1f, 1, 0), (Freeze + 0.4f, 1, 1.1f), (Freeze + 0.5f, 1), (Warm - 0.2f, 1), (Warm + 0.1f, 1, 0)),
        Switch(Flakes, (Freeze, true), (Warm + 0.6f, false)),
        Switch(Breath, (Freeze + 0.4f, true), (Warm, false)),

        Move(Whole, [(Freeze, 0, 0), .. ToAndFro(Warm - Freeze - 0.2f, 14, (-0.005f, 0), (0.005f, 0), at: Freeze + 0.1f), (Warm, 0, 0),
            (Ask, 0, 0), (Ask + 0.2f, 0, 0.03f), (Ask + 0.34f, 0, 0), (Ask + 0.48f, 0, 0.03f), (Ask + 0.62f, 0, 0)]),
        Stretch("body", (0, 1), (0.14f, 0.94f), (0.3f, 1), (Freeze, 1), (Freeze + 0.14f, 1.06f), (1.7f, 0.94f), (Warm - 0.1f, 0.94f),
            (Warm + 0.1f, 1.03f), (3.1f, 1), (Ask, 1), (Ask + 0.16f, 1.05f), (5, 1)),
        Turn("head", [(0, 0), (0.6f, 5), (Bite, -4), (Freeze, 0), (Freeze + 0.12f, 8), .. ToAndFro(1.2f, 9, -5, 4, at: 1.5f), (Warm, 0),
            (Warm + 0.15f, 5), (3.1f, 0), (3.5f, -5), (Ask, -5), (Ask + 0.16f, 9), (Last - 0.2f, 8), (Last, -3), (5.2f, 4)]),
        Lift("head", (0.5f, 0), (0.7f, 0.012f), (Bite, -0.022f), (1.1f, 0), (Freeze + 0.12f, 0.02f), (1.6f, -0.02f), (Warm - 0.1f, -0.02f),
            (Warm + 0.1f, 0.01f), (2.98f, -0.016f), (3.12f, 0), (3.27f, -0.02f), (3.45f, -0.01f), (Ask, -0.016f), (Ask + 0.16f, 0.01f),
            (Last - 0.1f, 0.012f), (Last, -0.02f), (5.1f, 0)),
        .. Ears((0, 0), (0.2f, -12), (Bite, 0), (Freeze, 0), (Freeze + 0.1f, -20), (1.6f, 50), (Warm - 0.1f, 54), (Warm + 0.1f, -10),
            (3.1f, 0), (Ask, 0), (Ask + 0.16f, 20), (5, 0)),
        Turn("tail", [(0, 0), (Freeze, 0), (Freeze + 0.12f, -20), .. ToAndFro(1.2f, 9, -16, -11, at: 1.5f), (Warm + 0.1f, 8), (3.5f, -6),
            .. ToAndFro(0.9f, 3, 8, -12, at: Ask), (5.2f, 0)]),
        Scale("eye*", (0, 1), (0.2f, 1.1f), (Bite, 1), (Freeze, 1.2f), (1.6f, 1), (Warm, 1.1f), (3.1f, 1), (Ask, 1), (Ask + 0.16f, 1.14f),
            (Last, 1)),
        Scale("pupil*", (Freeze - 0.1f, 1), (Freeze, 0.5f), (Warm, 0.7f), (Warm + 0.3f, 1), (Ask, 1), (Ask + 0.16f, 1.14f), (Last, 1)),
        Gaze((0, 0, -1.2f), (Bite, 0, -1.2f), (1.1f, 0, 0), (Warm + 0.1f, 0, -1), (3.45f, 0, -1.3f), (Ask, 0, -1.3f),
            (Ask + 0.14f, 0, 0.2f), (Last, 0, 0)),
        Lids((0, "open"), (Bite + 0.05f, "happy"), (Freeze - 0.06f, "open"), (Freeze + 0.24f, "closed"), (Warm, "open"), (2.95f, "happy"),
            (3.36f, "open"), (3.55f, "closed"), (3.64f, "open"), (Last, "happy")),
        Scale("mouth*", [(Freeze, 1), .. ToAndFro(1.2f, 9, (1.25f, 0.8f), (0.95f, 1.05f), at: 1.5f), (Warm, 1), (Ask + 0.1f, 1),
            (Ask + 0.2f, 1.25f), (Last - 0.1f, 1.2f), (Last, 1)]),
        Mouth((0, "o"), (0.35f, "open"), (Bite, "smile"), (Freeze, "o"), (Freeze + 0.3f, "sad"), (Warm, "o"), (2.9f, "open"),
            (2.98f, "smile"), (3.12f, "open"), (3.27f, "smile"), (3.5f, "o"), (Ask + 0.12f, "open"), (Last, "smile")),

        Hear("food-cold", Freeze),
        Hear("food-more", Ask + 0.1f),
        ElementReaction.Say(Bite, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(2.98f, HeroSoundType.Flight_ChewingStart),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // Three pictures for the three times given to Bites: 0.85, 3.27 and 4.85. Change the two
        // together.
        raccoon.AddFood(Cone, size: 0.95f, above: 48, turn: 0,
            ["food-ice-cream", "food-face-ice-cream-bitten", "food-face-ice-cream-cone"], "#fff1cf", "#ff9fbb", "#6fd3b5");
        raccoon.AddToFace(Frost, "food-face-frost", at: (296, 282));
        raccoon.AddToFace(Chill, "food-face-chill", at: (286, 148)).UnderClothes(raccoon);
        // Flakes and breath hang on the head, so they follow it as it shivers and turns.
        raccoon.AddProp(raccoon.Part("head"), Flakes, at: (286, 130), Snow());
        raccoon.AddProp(raccoon.Part("head"), Breath, at: (296, 340), ColdBreath());
        // Hear in Clip asks for the sounds by these same names.
        raccoon.AddSound("food-cold");
        raccoon.AddSound("food-more");
    }

    /// <summary>
    /// A single burst: at 9 a second for 1.5 seconds it gives about 13 flakes. Started at Freeze,
    /// it stops making new ones at 2.75, just before Warm, and the prop stays on until 3.4 so that
    /// flakes in the air can go on sinking. Each grows from nothing and shrinks to nothing, so none
    /// pops in or out.
    /// </summary>
    private static ParticleEmitter Snow() => new()
    {
        Sprites = [Content.Art("magic_school/food-face-flake")],
        Order = FoodProps.InPaws + 1,
        Rate = 9,
        Loops = false,
        Duration = 1.5f,
        Life = (0.8f, 1.2f),
        Shape = new RoundShape { Size = (3.8f, 1.6f), IsHollow = true },
        Speed = (0.3f, 0.8f),
        Size = (0.4f, 0.8f),
        Turn = (0, 60),
        Spin = (-90, 90),
        Force = (0, -0.8f),
        SizeOverLife = Curve.Through((0, 0), (0.2f, 1), (0.7f, 1), (1, 0)),
    };

    /// <summary>
    /// No duration is set here; the clip's switch holds it between 1.65 and 2.8. Each puff drifts
    /// to one side, since X is above zero throughout, and swells from 0.4 to 1.5 times its size
    /// while it fades out.
    /// </summary>
    private static ParticleEmitter ColdBreath() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = FoodProps.InPaws + 1,
        Rate = 7,
        Life = (0.6f, 0.9f),
        Velocity = new() { X = (0.5f, 1.2f), Y = (-0.2f, 0.5f) },
        Size = (0.4f, 0.6f),
        StartColor = Color.Parse("#d6f1fc"),
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.5f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.7f), (1, 0)] },
    };
}
