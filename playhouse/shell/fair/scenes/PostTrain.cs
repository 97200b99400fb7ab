/*
 * Builds the post train as a Ride: a hill with smoke and a worm, waiting Mole, the train, its
 * tunnels and a signal ringed with bulbs. PostTrainCars makes the train and returns its animators,
 * which Make lists first among the parts. The clips here loop, each at its own length, and find
 * their parts by name in the figure that plays them.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>Snail's post train: out of a letterbox, into a molehill, and back on a higher track, where Mole waits for his letter.</summary>
internal static class PostTrain
{
    /// <summary>
    /// Middle of the ring of bulbs and also the place of the play button, so both move together.
    /// </summary>
    private static readonly Vector2 _signal = (2.62f, 6.34f);

    /// <summary>Heights that come again along a string of bulbs.</summary>
    private static readonly float[] _hanging = [2.32f, 2.46f, 2.54f, 2.46f];

    /// <summary>
    /// Two hops, with corners at the ground so that the landings stay sharp. Each movement ends at
    /// rest before 4.8 seconds, which hides the seam of the loop.
    /// </summary>
    private static readonly Clip _waits = new("waits", 4.8f,
        Lift(Whole, Key.Corner(0, 0), (0.2f, 0.22f), Key.Corner(0.4f, 0), (0.6f, 0.22f), Key.Corner(0.8f, 0)),
        Turn("arm-right", (0, 0), (0.25f, 150), (0.6f, 110), (0.95f, 150), (1.3f, 110), (1.65f, 150), (2.1f, 0)),
        Turn("arm-left", (0, 0), (0.25f, -150), (0.8f, -140), (1.2f, 0)),
        Turn("head", (0.8f, 0), (1.2f, 7), (2, 7), (2.6f, -7), (3.6f, -7), (4.4f, 0)),
        Show("mouth", (0.1f, "open"), (2.4f, null)),
        Show("lids", (0.2f, "happy"), (1.2f, null), (2.4f, "closed"), (2.53f, null), (3.9f, "closed"), (4.03f, null)))
    { Loops = true };

    private static readonly Clip _peeps = new("peeps", 5,
        Scale("worm", (0, 1, 1), (0.3f, 1, 0.1f), (2.4f, 1, 0.1f), (2.7f, 1, 1.1f), (2.9f, 1, 1), (5, 1, 1)))
    { Loops = true };

    private static readonly Clip _posts = new("posts", 2.4f,
        Scale("post", (0, 1), (0.3f, 1, 1.15f), (0.7f, 1, 0.05f), (1.5f, 1, 0.05f), (1.9f, 1, 1.1f), (2.4f, 1)))
    { Loops = true };

    public static Ride Make()
    {
        var body = new SceneObject("PostTrain");
        var hill = body.Add(Content.Figure("train-hill"));
        // Called before the window's light is added, which has a color of its own for the night
        // and must not be darkened.
        hill.DarkenAtNight();
        hill.Add(RideLights.Light("window-lit"), at: (-1.28f, 4.7f));
        var smoke = hill.Get<Figure>()!.Part("smoke").AddSmoke();
        // Thirteen bulbs from x = -1.8 to 1.8. The four heights repeat, so bulbs 0, 4, 8 and 12
        // hang lowest, at 2.32.
        var garland = body.AddLights(RideLights.Bulbs(Enumerable.Range(0, 13).Select(Hanging)));
        var mole = body.Add(RideParts.Hero("post-mole", 0.95f), at: (0.75f, 4.2f));
        var train = body.Add("Train", new SortingGroup());
        var cars = PostTrainCars.AddTo(train);
        var tunnels = body.Add(Content.Figure("train-tunnels"));
        tunnels.DarkenAtNight();
        body.Add(RideParts.Picture("train-signal"), at: (_signal.X, 4.62f));
        // The cars have no delay between them and start together; the later parts follow within
        // 1.1 seconds. The ring has an even number of bulbs, so odd and even ones alternate all
        // the way round.
        return new()
        {
            Body = body,
            Parts =
            [
                .. cars.Select(static car => (car, 0f)),
                (garland, 0.2f),
                (body.AddLights(RideLights.Bulbs(RideLights.Ring(12, 0.8f, _signal))), 0),
                (mole.Runs(_waits), 0.3f),
                (smoke, 0),
                (tunnels.Runs(_posts), 0.3f),
                (hill.Runs(_peeps), 0.3f),
            ],
            Seconds = 9,
            Sound = Content.Sound("post-train"),
            PlayButton = _signal,
        };
    }

    /// <summary>A bulb of the string below the upper track.</summary>
    private static Vector2 Hanging(int index) => (-1.8f + 0.3f * index, _hanging[index % _hanging.Length]);
}
