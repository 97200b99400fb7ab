/*
 * Builds the train's meeting place and computes its ride from the circle of the bridge. Make hands
 * SetOut to the meeting place; it sets the trigger that takes the animator from waiting, where a
 * scale of zero hides the train, to a ride to the left or right. Both rides come from Ride, which
 * sends each car along the same circle at its own distance, so that the train bends around the
 * bow. Tooting has a layer of its own and can play during a ride.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A train on a bridge of sugar. It waits in a cloud for the plane, and then goes to another one, over and over.</summary>
internal static class CandyTrain
{
    private const string Facing = "Facing";
    private const string Toots = "toots";
    private const string Sets = "sets-out";
    private const float ArchScale = 0.85f;
    private const float TrainScale = 0.7f;

    /// <summary>The height of the bridge's top. The plane flies through the train's steam.</summary>
    private const float Top = -2.5f;

    /// <summary>The radius of the bridge, in units of the train's drawing.</summary>
    private const float Radius = 6.78f * ArchScale / TrainScale;

    /// <summary>From the top to where the clouds hide the train, in degrees.</summary>
    private const float Way = 52;
    private const float Seconds = 3.4f;
    private const float WheelRadius = 0.28f;

    // From the train's middle to its ends, in degrees of the bow.
    private const float Front = 2.06f / Radius * Calc.ToDegrees;
    /// <summary>
    /// Radius is 6.78 * 0.85 / 0.7, about 8.23, so Front is about 14.3 degrees and this about 18.2.
    /// </summary>
    private const float Rear = 2.61f / Radius * Calc.ToDegrees;

    /// <summary>How far each is from the train's middle, from back to front.</summary>
    private static readonly (string Name, float X)[] _cars = [("wagon-2", -2.61f), ("wagon-1", -0.53f), ("engine", 2.06f)];

    /// <summary>
    /// StartSide must be 1 or -1 when the train sets out, as waiting has no way out for other
    /// values. The rides have no transitions, so their looping clips go on. Without a blend, the
    /// train doesn't grow into view from its scale of zero.
    /// </summary>
    private static readonly AnimatorMachine _train = new()
    {
        Parameters = [Parameter.Int("StartSide"), Parameter.Trigger(Sets), Parameter.Trigger(Toots)],
        States =
        [
            new("waits", new Clip("waits", 0.1f, Scale(Facing, (0, 0))))
            {
                Transitions = [new("Left", Sets, "StartSide == -1") { Blend = 0 }, new("Right", Sets, "StartSide == 1") { Blend = 0 }],
            },
            new("Right", Ride(1)),
            new("Left", Ride(-1)),
        ],
        Above =
        [
            new(Toots, new("quiet", new Clip("quiet", 1)), new(Toots, new Clip(Toots, 1.2f,
                Scale("chimney", (0, 1), (0.1f, 1.3f, 0.6f), (0.25f, 0.8f, 1.5f), (0.4f, 1.25f, 0.7f), (0.55f, 0.85f, 1.4f), (0.8f, 1)),
                Turn("arm", ToAndFro(1.1f, 4, 0, 40)), Lift("driver", ToAndFro(1.1f, 3, 0, 0.08f))))
            {
                Transitions = [new("quiet")],
            })
            {
                FromAny = [new(Toots, Toots)],
            },
        ],
    };

    public static Encounter Friend => new("meet-train", Make);

    private static SceneObject Make()
    {
        var figure = Content.Figure("candy-train", TrainScale);
        var steam = Steam();
        figure.Get<Figure>()!.Part("chimney").Add("Steam", at: (0, 0.5f), steam);
        var train = new SceneObject("Train", new SortingGroup { Order = 1 });
        train.Add(Facing).Add(figure);
        var animator = train.Add(new Animator(_train));
        train.Add(new PassiveObjectSound
        {
            audioClipCategories =
            [
                new()
                {
                    audioClips = [Content.Sound("train-toot"), Content.Sound("mouse-driver")],
                    volume = 0.7f,
                    maxDistance = 14,
                },
            ],
        });
        train.Add(new SoundSource { Clip = Content.Sound("train-wheels"), Loops = true, PlayOnEnable = true, Volume = 0.5f, Reach = 14 });
        train.Add(new CandyTrainAnimation());
        figure.Add(new CornerTouchFilter());
        figure.Add(new TouchReaction { _reaction = Toot });

        var place = MeetingPlace.Make("Sugar bridge", SetOut, HeroAnimationType.Happy);
        var arch = place.Add("Bridge", at: (0, Top), new SpriteRenderer { Sprite = Content.Art("train-arch") });
        arch.Transform.Scale = (ArchScale, ArchScale, 1);
        place.Add(train, at: (0, Top));
        // At 52 degrees the bow is about 4.5 to the side of its top and 2.2 below it. The clouds
        // lie there, in front of the train with order 2 against 1, and cover the places where cars
        // appear and vanish.
        foreach (var side in (float[])[-1, 1])
            place.Add("Cloud", at: (side * 4.9f, Top - 2.1f), new SpriteRenderer { Sprite = Content.Art("planes/cloud-c"), Order = 2 });
        return place;

        // The steam doesn't play by itself, so it has to be started together with the ride.
        void SetOut()
        {
            animator.Set(Sets);
            steam.Play();
            Whistle();
        }

        // A touch only toots and adds nine puffs; it leaves the trigger for the ride alone.
        void Toot()
        {
            Whistle();
            steam.Emit(9);
        }

        void Whistle()
        {
            animator.Set(Toots);
            train.Get<PassiveObjectSound>()!.PlaySound(0);
        }
    }

    /// <param name="side">1 to the right. To the left all is mirrored.</param>
    private static Clip Ride(int side)
    {
        // Only Facing is mirrored, so the same paths serve both directions.
        var items = new List<ClipItem> { Scale(Facing, (0, side, 1)) };
        foreach (var (car, x) in _cars)
            items.AddRange(Ride(car, x));
        // Degrees of the bow become degrees of a wheel by the ratio of the radii: 104 * 8.23 /
        // 0.28 is about 3058, or eight and a half turns, negative for a ride to the right.
        items.Add(Turn("wheel-*", Key.Linear(0, 0), Key.Linear(Seconds, -2 * Way * Radius / WheelRadius)));
        return new Clip("rides", Seconds, [.. items]) { Loops = true };
    }

    /// <summary>Along the bow, and hidden beyond its ends.</summary>
    private static IEnumerable<ClipItem> Ride(string car, float x)
    {
        const int Steps = 24;
        var (places, turns) = (new Key[Steps + 1], new Key[Steps + 1]);
        var (appears, vanishes) = (0f, Seconds);
        // The car's distance from the train's middle as an angle: positive for the engine, which
        // is ahead, and negative for the wagons.
        var lead = x / Radius * Calc.ToDegrees;
        for (var i = 0; i <= Steps; i++)
        {
            var time = Seconds * i / Steps;
            // The train's middle goes from about -66.3 to 70.2 degrees. With their leads, the
            // engine starts at -52 and the last wagon ends at 52, so the whole train passes from
            // cloud to cloud.
            var angle = Calc.Lerp(-Way - Front, Way + Rear, i / (float)Steps) + lead;
            var (sin, cos) = MathF.SinCos(angle * Calc.ToRadians);
            // Keys are offsets from the car's place in the drawing, hence the minus x, and are
            // measured from the top of the bow, hence the minus 1.
            places[i] = new Key(time, Radius * sin - x, Radius * (cos - 1), Stage.Interpolation.Linear);
            turns[i] = Key.Linear(time, -angle);
            // Keeps the last step before the bow and, below, the last one on it. For wagon-1 these
            // are step 3, at about -53 degrees and 0.43 seconds, and step 21, at about 49 degrees
            // and 2.98 seconds.
            if (angle < -Way)
                appears = time;
            if (angle <= Way)
                vanishes = time;
        }
        yield return Move(car, places);
        yield return Turn(car, turns);
        yield return Switch(car, (0, false), (appears, true), (vanishes, false));
    }

    private static ParticleEmitter Steam() => new()
    {
        Sprites = [Content.Art("sugar-steam")],
        PlayOnEnable = false,
        Order = SkyThing.Before,
        Rate = 7,
        Shape = new RoundShape { Size = (0.3f, 0.2f) },
        Life = (1, 1.7f),
        Velocity = ((-0.3f, 0.3f), (1.5f, 3)),
        Size = (1.6f, 3),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 2)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 0.95f), (0.6f, 0.7f), (1, 0)] },
    };
}
