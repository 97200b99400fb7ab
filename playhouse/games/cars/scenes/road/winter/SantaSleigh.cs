/*
 * Builds a sleigh that waits in the sky until the car enters a trigger zone, which calls
 * EnableSanta. From then on SantaController leads it, and CameraHeightFollower has its height. A
 * touch calls PlayRandomAnim; the machine answers the Tap trigger with a dash or a laugh, chosen
 * by IdTap, and then flies on. The clips call back into the controller and the Sound, so these
 * must sit on the sleigh together with its animator.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>
/// Santa in his sleigh, who keeps the car company at the top of the picture. He waits in the sky above his origin; the road below may
/// be any.
/// </summary>
internal static class SantaSleigh
{
    // Up to his hand when he waves.
    private const float BelowEdge = 5.8f;

    // He is about to come into the picture.
    private const float Notices = 46;

    private const float Gallop = 0.5f;

    /// <summary>
    /// Each part swings a whole number of times in the 4 seconds, so the loop closes without a
    /// jump.
    /// </summary>
    private static readonly Clip _flies = new("flies", 4,
        Turn(Middle, ToAndFro(4, 1, -2, 3)),
        Turn("santa", ToAndFro(4, 2, -2, 2)),
        Turn("head", ToAndFro(4, 1, -4, 5)))
    { Loops = true };

    // High up, and large enough to be seen from the road.
    private static readonly ClipItem[] _wave =
    [
        Turn("arm", (0, 0), (0.2f, -25), (0.5f, 20), (0.8f, -25), (1.1f, 20), (1.4f, -25), (1.7f, 10), (2, 0)),
        Scale("arm", (0, 1), (0.2f, 1.9f), (1.7f, 1.9f), (2, 1)),
    ];

    /// <summary>
    /// The sleigh rears up to 12 degrees at 0.3 and is down to 6 at 1 second, when Slow is called;
    /// it is level again at 2. DisablePlay belongs at the very end, so it must move along if the
    /// length changes.
    /// </summary>
    private static readonly Clip _dashes = new("dashes", 2,
    [
        Call<Sound>(0, static voice => voice.PlaySound()),
        Turn(Middle, (0, 0), (0.3f, 12), (1, 6), (2, 0)),
        .. _wave,
        Turn("head", ToAndFro(2, 2, -5, 5)),
        Call<SantaController>(1, static santa => santa.Slow()),
        Call<SantaController>(2, static santa => santa.DisablePlay()),
    ]);

    /// <summary>
    /// Hops, rocking and sack keep one beat of 0.4 seconds, four times in 1.6, while the wave fills
    /// the whole 2 seconds. This clip doesn't call Slow, but like the dash it has to end with
    /// DisablePlay.
    /// </summary>
    private static readonly Clip _laughs = new("laughs", 2,
    [
        Call<Sound>(0, static voice => voice.PlaySound()),
        Lift(Middle, ToAndFro(1.6f, 4, 0, 0.14f)),
        Turn(Middle, ToAndFro(2, 2, -4, 5)),
        Turn("santa", ToAndFro(1.6f, 4, -3, 3)),
        .. _wave,
        Turn("sack", ToAndFro(1.6f, 4, -4, 4)),
        Call<SantaController>(2, static santa => santa.DisablePlay()),
    ]);

    /// <summary>
    /// Legs 1 and 4 swing against legs 2 and 3. The clip moves only parts that the other clips
    /// leave alone, so it can run on top of them.
    /// </summary>
    private static readonly Clip _gallops = new("gallops", Gallop,
        Turn("leg-1", ToAndFro(Gallop, 1, 5, -18)),
        Turn("leg-4", ToAndFro(Gallop, 1, 5, -18)),
        Turn("leg-2", ToAndFro(Gallop, 1, -5, 18)),
        Turn("leg-3", ToAndFro(Gallop, 1, -5, 18)),
        Lift("reindeer", ToAndFro(Gallop, 1, 0, 0.03f)),
        Turn("reindeer-head", ToAndFro(Gallop, 1, -4, 4)))
    { Loops = true };

    /// <summary>
    /// IdTap must be 0 or 1 when Tap is set, as no other value leads to a state. The legs have a
    /// layer of their own, and so gallop on through a dash or a laugh.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("Tap"), Parameter.Int("IdTap")],
        States = [new("Flies", _flies), Tapped("Dashes", _dashes), Tapped("Laughs", _laughs)],
        FromAny = [new("Dashes", "Tap", "IdTap == 0"), new("Laughs", "Tap", "IdTap == 1")],
        Above = [new("Legs", new MachineState("Gallops", _gallops))],
    };

    public static SceneObject Make()
    {
        // Made before the rest because the touch reaction and the trigger zone both bind to
        // methods of this one controller.
        var santa = new SantaController { speed = 2 };
        var sleigh = RoadFigure.Make("cars_winter/santa", RoadSortingOrders.OnRoad, _machine);
        // The animator starts switched off, so that no clip runs while he waits for the car.
        sleigh.Get<Animator>()!.Enabled = false;
        // Moved in the physics steps, he is drawn in between.
        sleigh.Add(new Body { Kind = BodyKind.Kinematic });
        var bells = Content.Sound("cars_winter/sleigh-bells");
        // The bells reach as far as the zone does, since both use Notices; changing it moves both.
        sleigh.Add(new SoundSource { Clip = bells, Loops = true, PlayOnEnable = true, Reach = Notices, Volume = 0.7f });
        sleigh.Add(new Sound { clip = Content.Sound("cars_winter/santa-hoho") });
        sleigh.Add(santa);
        sleigh.Add(new CameraHeightFollower { height = 1, below = BelowEdge });
        sleigh.Add(new TouchReaction { _reaction = santa.PlayRandomAnim });
        sleigh.Add("Glitter", at: (-2, -0.6f), Glitter());

        // The zone belongs to the holder and not to the sleigh, so it stays on the road when the
        // sleigh flies off.
        var way = new SceneObject("Santa", CarTriggerZone.Make(-Notices, 0, santa.EnableSanta));
        way.Add(sleigh);
        return way;
    }

    /// <summary>
    /// The rate counts by distance and not by time: 10 units of flight leave about 8 stars, and a
    /// waiting sleigh leaves none.
    /// </summary>
    private static ParticleEmitter Glitter() => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        Order = -1,
        Shape = new BoxShape { Size = (0.4f, 0.8f) },
        RatePerUnit = 0.8f,
        Life = (0.6f, 1.2f),
        Size = (0.5f, 1),
        Spin = (-120, 120),
        Force = (0, -1.5f),
        StartColor = (Bursts.Gold, Color.White),
        SizeOverLife = Curve.Line((0, 1), (1, 0)),
    };

    /// <summary>
    /// The way back to Flies has no condition, so no parameter has to be set to end a tap.
    /// </summary>
    private static MachineState Tapped(string name, Clip clip) => new(name, clip) { Transitions = [new("Flies")] };
}
