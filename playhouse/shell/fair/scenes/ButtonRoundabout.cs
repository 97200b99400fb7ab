/*
 * Builds a roundabout whose riders pass before and behind its pole. Make stacks the drawings by
 * fixed orders and gives each rider a seat, which TurningFloor moves and scales along an ellipse,
 * while HeightSorting turns the seat's height into its order. The pole's animator is also the
 * switch for the floor, which turns while this is enabled and then rolls on to its next halt.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>
/// A roundabout made of the buttons of a giant, who peeps over its roof. Those who found the big one ride on the small ones.
/// </summary>
internal static class ButtonRoundabout
{
    // The book's figures are drawn larger than the ride.
    private const float GiantScale = 0.6f;
    private const float RiderScale = 0.7f;

    private const float Round = 14;

    // What lies over what; the riders go round the pole, which has 0.
    private const int Giant = -100;
    /// <summary>
    /// The riders' orders run from about -36 behind the pole to 36 before it, so a fixed layer that
    /// is to stay wholly behind or before them has to lie outside that range.
    /// </summary>
    private const int Floor = -90;
    private const int Holes = -80;
    private const int Ceiling = -70;
    private const int LampLight = -60;
    private const int Roof = 100;
    private const int Lights = 110;

    /// <summary>The height of the floor above the ground.</summary>
    private const float Height = 0.96f;

    /// <summary>The color of its drawings at night: warmer than that of other rides, or its yellow would turn green.</summary>
    private static readonly Color _evening = Color.Parse("#b7a3d4");

    /// <summary>
    /// FacesChild leaves out the mirroring and the hop at the ends. The height runs from 0.96 -
    /// 0.36 = 0.6 in front to 1.32 behind, and the size from 1 to 0.8.
    /// </summary>
    private static readonly RoundTrip _ridersWay = new() { Radius = (2.3f, 0.36f), Middle = Height, FacesChild = true };
    private static readonly RoundTrip _holesWay = new() { Radius = (1.35f, 0.25f), Middle = Height, FacesChild = true };

    private static readonly string[] _riders = ["rider-grey", "rider-frog", "rider-fawn", "rider-owlet", "rider-brown"];

    private static readonly Clip _dangles = new("dangles", 3,
        Turn("needle", (0, 0), (0.7f, 16), (1.5f, 4), (2.2f, 18), (3, 0)))
    { Loops = true };

    private static readonly Clip _bobs = new("bobs", 4.2f,
        Lift("rider", ToAndFro(4.2f, 2, 0, 0.42f)),
        Turn("rider", (0, 0), (0.6f, 3), (1.6f, -3), (2.6f, 3), (3.6f, -3), (4.2f, 0)))
    { Loops = true };

    /// <summary>
    /// A rider enjoys itself and bobs at once, so the bobs lie in a layer above the first clip. The
    /// animators of all riders share this machine.
    /// </summary>
    private static readonly AnimatorMachine _riding = new()
    {
        States = [new(RideParts.Enjoys.Name, RideParts.Enjoys)],
        Above = [new("Pin", new MachineState(_bobs.Name, _bobs))],
    };

    private static readonly Clip _watches = new("watches", 7,
        Turn("head", (0, 0), (1, -2.5f), (2.6f, -2.5f), (3.6f, 2.5f), (5, 2.5f), (6, 0)),
        Lift("head", (0, 0), (1.8f, 0.08f), (3.2f, 0), (5, 0.08f), (7, 0)),
        Move("pupils", (0, 0, 0), (0.6f, 0.09f, -0.09f), (2.6f, 0.09f, -0.09f), (3.4f, -0.09f, -0.09f), (5, -0.09f, -0.09f), (5.8f, 0, 0)),
        Show("lids", (2.9f, "happy"), (3.1f, null), (5.2f, "happy"), (6.4f, null)))
    { Loops = true };

    private static readonly Clip _flutters = new("flutters", 2.4f,
        Scale("flag-left", ToAndFro(2.4f, 3, (1, 1), (0.86f, 1.06f))),
        Turn("flag-left", ToAndFro(2.4f, 2, 0, 7)),
        Scale("flag-right", ToAndFro(2.4f, 3, (1, 1), (0.88f, 1.05f))),
        Turn("flag-right", ToAndFro(2.4f, 2, 0, -7)),
        Lift("fingers-left", (0, 0), (1.4f, 0), (1.55f, 0.06f), (1.7f, 0), (1.85f, 0.06f), (2, 0)),
        Lift("fingers-right", (0, 0), (0.4f, 0), (0.55f, 0.06f), (0.7f, 0), (0.85f, 0.06f), (1, 0)))
    { Loops = true };

    public static Ride Make()
    {
        // As one thing, so that trolleys go round all of it.
        var body = new SceneObject("ButtonRoundabout", new SortingGroup());
        var giant = Layer(body, Giant, RideParts.Hero("roundabout-giant", GiantScale));
        Layer(body, Floor, Drawing("floor"));
        Layer(body, Ceiling, Drawing("ceiling"));
        Layer(body, LampLight, Content.Figure("roundabout-lamplight")).Add(new NightModeFrontObjects { colorDay = Color.Clear });
        var pole = Layer(body, 0, Drawing("pole"));
        var roof = Layer(body, Roof, Content.Figure("roundabout-roof"));
        // The giant's fingers are parts of the roof's figure, so they lie before it while the
        // giant himself is behind everything at -100.
        roof.DarkenAtNight(_evening, lit: ["fingers-left", "fingers-right"]);
        var lights = Content.Figure("roundabout-lights");
        lights.Add(new SortingGroup { Order = Lights });

        // An array, since the same objects are seated first and given their animators later; a
        // lazy sequence would make new ones for each use.
        var riders = _riders.Select(static name => RideParts.Hero(name, RiderScale)).ToArray();
        var turning = pole.Runs(_dangles);
        // Starts are counted from the left end: the riders get 0.05, 0.25, 0.45, 0.65 and 0.85, so
        // the second stands right in front of the pole. Halts lie a fifth of a round apart, 2.8
        // seconds at full speed, and put each rider where the next one stood.
        body.Add(new TurningFloor
        {
            _part = turning,
            _secondsPerRound = Round,
            _halts = riders.Length,
            _things =
            [
                .. riders.Select((rider, i) => (Seat(body, rider), _ridersWay, (i + 0.25f) / riders.Length)),
                .. Enumerable.Range(0, 4).Select(i => (AddHole(body), _holesWay, i / 4f)),
            ],
        });
        return new()
        {
            Body = body,
            Parts =
            [
                (turning, 0),
                .. riders.Select(static rider => (rider.Add(new Animator(_riding) { Enabled = false }), 0.5f)),
                (giant.Runs(_watches), 0),
                (roof.Runs(_flutters), 0),
                (body.AddLights(lights), 0),
            ],
            Seconds = Round,
            Sound = Content.Sound("roundabout"),
            PlayButton = (0, 3.52f),
            PlayButtonScale = 0.85f,
        };
    }

    private static SceneObject Drawing(string name)
    {
        var drawing = Content.Figure($"roundabout-{name}");
        drawing.Add(new NightModeFrontObjects { colorNight = _evening });
        return drawing;
    }

    private static SceneObject Layer(SceneObject body, int order, SceneObject drawing)
    {
        drawing.Add(new SortingGroup { Order = order });
        return body.Add(drawing);
    }

    /// <summary>
    /// The seat takes the position and scale that TurningFloor writes, so the rider below it keeps
    /// its own size. _middle has to equal the Middle of the riders' way, or they would change from
    /// behind the pole to before it at the wrong height.
    /// </summary>
    private static Transform Seat(SceneObject body, SceneObject rider)
    {
        var seat = body.Add("Seat", new SortingGroup(), new HeightSorting { _middle = Height });
        seat.Add(rider);
        return seat.Transform;
    }

    private static Transform AddHole(SceneObject body)
    {
        var hole = body.Add("Hole", new SpriteRenderer { Sprite = Content.Art("roundabout-hole"), Order = Holes });
        hole.Add(new NightModeFrontObjects { colorNight = _evening });
        return hole.Transform;
    }
}
