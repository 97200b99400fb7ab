/*
 * Builds a wheel that carries five cabins. Make puts the stand and the wheel on one body, hangs
 * bulbs and cabins on the wheel, and hands back a Ride with their animators. The sways clip does
 * two jobs: it rocks the cabins, and its animator is the switch that TurningWheel watches, so the
 * wheel turns while it is enabled and then rolls on to a halt.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>The big wheel, which leads to the nook. Heroes of its books ride in cabins that are books themselves.</summary>
internal static class BigWheel
{
    private const float Radius = 2.44f;
    private const float InnerRadius = 1.82f;

    /// <summary>The scales of the wheel and of its cabins: these pass the play button without touching it.</summary>
    private const float Scale = 1.045f;
    private const float CabinScale = 0.82f;

    private static readonly Vector2 _hub = (0, 4.82f);

    /// <summary>The riders, from the top to the right.</summary>
    private static readonly Rider[] _riders =
    [
        new("cabin-blue", "post-snail", 1.06f, (-0.04f, 0.22f)),
        new("cabin-orange", "wheel-owlet", 0.95f, (0, 0)),
        new("cabin-mint", "post-mole", 0.93f, (0, 0)),
        new("cabin-red", "wheel-mouse", 0.92f, (0, 0)),
        new("cabin-yellow", "wheel-pip", 0.86f, (0, 0)),
    ];

    private static readonly Clip _sways = new("sways", 4,
        Turn("cabin*", (0, 0), (1, 3), (3, -3), (4, 0)),
        Turn("cabin-mint", (0, 0), (1, -3), (3, 3), (4, 0)),
        Turn("cabin-yellow", (0, 0), (0.7f, -3), (2, 3), (3.3f, -3), (4, 0)))
    { Loops = true };

    public static Ride Make()
    {
        var body = new SceneObject("BigWheel");
        body.Add(Content.Figure("wheel-stand")).DarkenAtNight();
        var wheel = body.Add(RideParts.Picture("big-wheel", isLit: true), at: _hub);
        wheel.Transform.Scale = (Scale, Scale, 1);
        var lights = wheel.AddLights(RideLights.Bulbs(
        [
            // Where every fourth would be, there is the axle of a cabin.
            .. RideLights.Ring(20, Radius).Where(static (_, i) => i % 4 != 0),
            .. RideLights.Ring(20, InnerRadius).Where(static (_, i) => i % 2 != 0),
        ]));
        // Made into an array at once because it is read twice below; a lazy sequence would board
        // the riders twice.
        var riders = _riders.Index().Select(rider => Board(wheel, rider.Index, rider.Item)).ToArray();
        var sways = wheel.Runs(_sways);
        // One halt per cabin lets the wheel rest only where a cabin is at the top. At full speed
        // the halts are 18 / 5 = 3.6 seconds apart.
        wheel.Add(new TurningWheel
        {
            _part = sways,
            _cabins = [.. riders.Select(static rider => rider.Axle)],
            _halts = _riders.Length,
            _secondsPerRound = 18,
        });
        return new()
        {
            Body = body,
            Parts = [(sways, 0), (lights, 0), .. riders.Select(static rider => (rider.Hero, 0.4f))],
            Seconds = 9,
            Sound = Content.Sound("big-wheel"),
            PlayButton = _hub,
            PlayButtonScale = 0.8f,
        };
    }

    /// <summary>
    /// Hands out the axle and not the cabin: the motor sets the axle's angle against that of the
    /// wheel, while the sways turn the cabin below it, so that neither overwrites the other.
    /// </summary>
    private static (Transform Axle, Animator Hero) Board(SceneObject wheel, int index, Rider rider)
    {
        // Five riders hang 72 degrees apart: index 2 is at 144.
        var axle = wheel.Add("Axle", at: Radius * RideLights.Direction(360f * index / _riders.Length));
        var cabin = axle.Add(Content.Figure(rider.Cabin, CabinScale));
        cabin.DarkenAtNight(lit: "front");
        var places = cabin.Get<Figure>()!;
        places.Part("light").Add(RideLights.Light("cabin-light"));
        var hero = places.Part("seat").Add(RideParts.Hero(rider.Hero, rider.Size), at: rider.Seat);
        return (axle.Transform, hero.Runs(RideParts.Enjoys));
    }

    private readonly record struct Rider(string Cabin, string Hero, float Size, Vector2 Seat);
}
