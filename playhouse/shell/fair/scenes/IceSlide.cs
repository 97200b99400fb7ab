/*
 * Builds the ice slide as a Ride, whose looping clips move the riders, the lift and the onlookers.
 * The main clip comes from one path, _way, which GoesRound shifts in time for each rider, and from
 * one lift movement, which Lifts repeats for each. Aboard sets a rider down at the point of the
 * path that Start finds, and the clip then moves it by offsets from there. Names and seconds given
 * to Aboard must therefore agree with those in the clip.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>
/// Pip's slide of ice: once around the tower, into the bucket of a lift, and up again. Three go round, each as far behind the other.
/// </summary>
internal static class IceSlide
{
    /// <summary>Seconds of a whole round.</summary>
    private const float Round = 9;

    /// <summary>Seconds between one rider and the next.</summary>
    private const float Gap = 3;

    /// <summary>How high the lift's bucket rises.</summary>
    private const float Rise = 2.6f;

    /// <summary>The round of one who begins on the tower, as places of its feet.</summary>
    private static readonly Key[] _way =
    [
        (0, -0.4f, 4.24f), Corner(0.35f, -0.4f, 4.24f), (0.58f, -1.3f, 4.75f), Corner(0.82f, -2.11f, 3.8f),
        (1.1f, -1.72f, 3.55f), (1.4f, -0.36f, 3.16f), (1.62f, 0.9f, 2.94f), (1.85f, 1.3f, 2.82f),
        (2.04f, 0.95f, 2.7f), (2.22f, -0.36f, 2.48f), (2.42f, -1.75f, 2), (2.68f, -2.28f, 1.46f),
        (3, -2.1f, 1.22f), (3.25f, -1.75f, 1.16f), (3.6f, -0.36f, 0.84f), (3.98f, 0.8f, 0.7f), (4.5f, 1.35f, 0.65f),
        Corner(5.35f, 1.35f, 0.65f), (5.5f, 1.95f, 1.15f), (5.63f, 2.4f, 1.4f),
        Corner(5.78f, 2.62f, 0.9f), (6, 2.62f, 0.9f), (7.35f, 2.62f, 3.5f),
        Corner(7.8f, 2.62f, 3.5f), (8.02f, 1.65f, 4.95f), Corner(8.25f, 0.75f, 4.24f),
        (8.41f, 0.45f, 4.5f), Corner(8.57f, 0.17f, 4.24f), (8.72f, -0.1f, 4.5f), Corner(8.88f, -0.4f, 4.24f),
    ];

    /// <summary>
    /// Seconds on the path, not in the clip, while the near rider is hidden and its copy behind the
    /// tower shows. GoesRound converts them for each rider.
    /// </summary>
    private static readonly (float From, float To) _behindTower = (1.87f, 2.66f);

    /// <summary>The lift's way: up with one rider, and down for the next.</summary>
    private static readonly Key[] _lift = [(0, 0), (1.35f, 1), (1.97f, 1), (2.48f, 0)];

    /// <summary>
    /// Must stay below _way, _behindTower and _lift: static fields are set in written order, and
    /// the helpers called here read them. The lift rises at 0 for the lemming, at 3 for the hare
    /// and at 6 for Pip, who are then at second 6 of the path. At the top the rope is scaled to 1 -
    /// 0.546 = 0.454. The calls follow Pip's path: he leaves the tower at 0.35 and is hopping to
    /// the bucket at 5.5.
    /// </summary>
    private static readonly Clip _ride = new("ride", Round,
    [
        .. GoesRound("pip", later: 0),
        .. GoesRound("hare", later: Gap),
        .. GoesRound("lemming", later: 2 * Gap),
        Lift("bucket*", Lifts(0, Rise)),
        Scale("rope", [.. Lifts(0, 1).Select(static key => key with { X = 1, Y = 1 - key.Y * 0.546f })]),
        Turn("wheel", Lifts(0, -900)),
        Switch("paws", (0, true), (1.8f, false), (8.76f, true)),
        Switch("at-rest", (0, false)),
        Call<HeroAnimatorController>(0.35f, static pip => pip.StartRuzzikAnimation(PipAnimations.Slides)),
        Call<HeroAnimatorController>(5.5f, static pip => pip.StartRuzzikAnimation(PipAnimations.Rises)),
        Call<HeroAnimatorController>(8.3f, static pip => pip.StartRuzzikAnimation(PipAnimations.Stands)),
    ])
    { Loops = true };

    private static readonly Clip _waving = new("waving", 1.6f,
        Turn("flag-left", ToAndFro(1.6f, 2, 0, 6)),
        Scale("flag-left", ToAndFro(1.6f, 2, (1, 1), (0.9f, 1.05f))),
        Turn("flag-right", ToAndFro(1.6f, 2, 0, -6)),
        Scale("flag-right", ToAndFro(1.6f, 2, (1, 1), (0.88f, 1.05f))),
        Turn("garland", ToAndFro(1.6f, 1, 0, 1)))
    { Loops = true };

    /// <summary>
    /// From about 3 to 4.6 seconds head, lids and mouth laugh together. Null ends a shown state, so
    /// "closed" from 0.3 to 0.43 is a blink.
    /// </summary>
    private static readonly Clip _watches = new("watches", 6,
        Turn("head", (0, 0), (0.5f, 7), (1.1f, 7), (1.7f, -7), (2.4f, -7), (3, 0), (3.3f, 5), (3.6f, -5), (3.9f, 5), (4.2f, -5), (4.6f, 0)),
        Lift("head", ToAndFro(1.2f, 4, 0, 0.2f, at: 3.2f)),
        Show("lids", (0.3f, "closed"), (0.43f, null), (3.1f, "happy"), (4.7f, null)),
        Show("mouth", (3.1f, "open"), (4.6f, null)))
    { Loops = true };

    /// <summary>
    /// Three seconds go three times into Round, so a rider makes the same gestures at the same
    /// bends in every round.
    /// </summary>
    private static readonly Clip _enjoys = new("enjoys", 3,
        Turn("ear-left", ToAndFro(3, 4, 0, 14)),
        Turn("ear-right", ToAndFro(3, 4, 0, -14)),
        Turn("arm-left", (0, 0), (0.3f, -125), (2.5f, -140), (3, 0)),
        Turn("arm-right", (0, 0), (0.3f, 125), (2.5f, 140), (3, 0)),
        Show("mouth", (0.1f, "open"), (2.7f, null)),
        Show("lids", (0.4f, "happy"), (1.7f, null), (2.3f, "closed"), (2.43f, null)))
    { Loops = true };

    private static readonly Clip _glides = new("glides", 4,
        Move(Whole, (0, 0, 0), (1, 0.06f, 0.08f), (2, 0, 0.2f), (3, -0.06f, 0.08f), (4, 0, 0)),
        Turn("wing-near", ToAndFro(4, 5, 0, 34)),
        Turn("wing-far", ToAndFro(4, 5, 0, 24)),
        Show("beak", (1.5f, "open"), (1.8f, null), (2, "open"), (2.3f, null)))
    { Loops = true };

    public static Ride Make()
    {
        var body = new SceneObject("IceSlide");
        var slide = body.Add(Content.Figure("ice-slide"));
        var drawing = slide.Get<Figure>()!;
        // Comes before the riders are aboard, because it colors the parts that hold drawings by
        // now, and riders have the lighter color of faces.
        slide.DarkenAtNight(lit: ["wall-upper", "wall-lower", "room", "top", "bucket"]);

        var pip = PipAnimations.Make(scale: 0.28f);
        // The last number is how far along the path the rider begins. It must equal the "later"
        // that _ride gives for the same name.
        Aboard(drawing, "pip", pip, 0);
        var hare = RideParts.Hero("hare", 0.45f);
        Aboard(drawing, "hare", hare, Gap);
        var lemming = RideParts.Hero("lemming", 0.92f);
        Aboard(drawing, "lemming", lemming, 2 * Gap);
        drawing.Part("riders-behind").LightAtNight();
        var grandma = drawing.Part("window").Add(RideParts.Hero("grandma-seal", 0.29f), at: (-0.36f, 0.1f));
        slide.Add("at-rest").Add(new RebindPlatformAnimations { animations = [pip.Get<Animator>()] });
        // Sits on the object that plays _ride, whose calls are meant for this controller and so
        // for Pip's animator.
        slide.Add(new HeroAnimatorController { HeroAnimator = pip.Get<Animator>()! });

        var gull = body.Add(RideParts.Hero("gull", 0.34f), at: (-3.08f, 6.3f));

        // The delays add up: the flags start at 0.3 seconds, the hare at 0.5, the lemming at 0.7
        // and the lights last, at 1.5.
        return new()
        {
            Body = body,
            Parts =
            [
                (slide.Runs(_ride), 0),
                (drawing.Part("top").Runs(_waving), 0.3f),
                (hare.Runs(_enjoys), 0.2f),
                (lemming.Runs(_enjoys), 0.2f),
                (gull.Runs(_glides), 0.2f),
                (grandma.Runs(_watches), 0.4f),
                (body.AddLights("ice-slide-lights"), 0.2f),
            ],
            Seconds = Round,
            Sound = Content.Sound("ice-slide"),
            PlayButton = (-0.36f, 0.45f),
        };
    }

    /// <summary>Puts a rider in the chute, and a copy behind the tower, where it is seen as it passes the sides.</summary>
    private static void Aboard(Figure slide, string name, SceneObject hero, float later)
    {
        var start = Start(later);
        // The hero sits in a holder, so that the ride moves and hides the holder while the hero's
        // own clip moves the hero.
        slide.Part("riders").Add(name, at: start).Add(hero);
        var place = slide.Part("riders-behind").Add($"{name}-behind", at: start);
        // Hidden until the ride's clip switches it on.
        place.Active = false;
        var far = place.Add(Content.Figure(name, hero.Transform.Scale.X));
        // The new name does not fit the pattern "name*" in GoesRound, which is for the two
        // holders. Moved along with its holder, the copy would go twice as far.
        far.Name = $"far-{name}";
        far.Get<Figure>()!.Show("lids.happy");
        far.Get<Figure>()!.Show("mouth.open");
        // The copy plays no clip and keeps this one pose. A figure without such an arm is passed
        // over.
        far.Find("arm-left")?.Transform.Angle = -105;
        far.Find("arm-right")?.Transform.Angle = 105;
    }

    /// <summary>
    /// Turns the path into movements for a rider who begins "later" seconds along it. For the hare,
    /// 3 seconds ahead, the key at 3 becomes 0 and comes again at 9, with offset zero both times,
    /// and the key at 0 becomes 6. As _way is sorted and the rounds count up, the keys come out in
    /// order of time.
    /// </summary>
    private static ClipItem[] GoesRound(string hero, float later)
    {
        var start = Start(later);
        var keys = new List<Key>();
        // Some of the rounds before and after, so that the way goes on smoothly.
        for (var round = -1; round <= 2; round++)
            foreach (var key in _way)
                if (key.Time + round * Round - later is > -1 and < Round + 1 and var time)
                    keys.Add(key with { Time = time, X = key.X - start.X, Y = key.Y - start.Y });
        var (from, to) = (_behindTower.From - later, _behindTower.To - later);
        // For the hare 1.87 - 3 = -1.13, so its window moves to 7.87 until 8.66. Both ends move
        // together, which keeps "from" before "to".
        if (from < 0)
            (from, to) = (from + Round, to + Round);
        return
        [
            Move($"{hero}*", [.. keys]),
            Scale(hero, Key.Stepped(0, 1), Key.Stepped(from, 0), Key.Stepped(to, 1)),
            Switch($"{hero}-behind", (from, true), (to, false)),
        ];
    }

    /// <summary>
    /// Compares times exactly, so _way needs a key at 0, at Gap and at 2 * Gap. For 3 it gives
    /// (-2.1, 1.22).
    /// </summary>
    private static Vector2 Start(float later)
    {
        var key = Array.Find(_way, key => key.Time == later);
        return (key.X, key.Y);
    }

    /// <summary>
    /// Repeats _lift every Gap seconds, its heights multiplied by bottom - top. With 2.6 it is up
    /// from 1.35 to 1.97, down at 2.48, and begins again at 3. _lift must end before Gap, or the
    /// repeats would overlap. The last key closes the round at zero.
    /// </summary>
    private static Key[] Lifts(float top, float bottom) =>
        [.. Enumerable.Range(0, 3).SelectMany(round => Times(_lift, bottom - top, later: round * Gap)), (Round, 0)];

    private static Key Corner(float time, float x, float y) => new(time, x, y, Interpolation.Corner);
}
