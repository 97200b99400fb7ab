using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>
/// A penguin who stands on the lane at his origin, and is bumped into the air by the car. He lands in the snow ahead of it, and waves.
/// </summary>
internal static class PenguinOnLane
{
    private const float Notices = 40;

    // So light that no car tips over him.
    private const float Mass = 0.2f;

    // Units a second: he flies farther than a quick car comes meanwhile, and turns over once.
    private static readonly Vector2 _speed = (60, 18);
    private const float Spin = 195;

    // Places in the row of his sounds.
    private const int Land = 0;
    private const int Wee = 1;
    private const int Hello = 2;
    private static readonly string[] _sounds = ["cars_winter/penguin-land", "cars_winter/penguin-wee", "cars_winter/penguin-hello"];

    private static readonly Clip _waits = new("waits", 3,
        Turn(Whole, ToAndFro(1.2f, 2, -5, 5)),
        Lift(Whole, ToAndFro(0.6f, 2, 0, 0.15f, at: 1.6f)),
        Turn("wing-left", ToAndFro(0.6f, 4, 0, 45, at: 1.6f)),
        Turn("wing-right", ToAndFro(0.6f, 4, 0, -45, at: 1.6f)),
        Show("lids", (0.6f, "closed"), (0.72f, null), (2.5f, "closed"), (2.62f, null)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _flies = new("flies", 0.3f,
        Turn("wing-left", ToAndFro(0.3f, 1, 30, 80)),
        Turn("wing-right", ToAndFro(0.3f, 1, -30, -80)),
        Show("beak", (0, "open")))
    { Loops = true };

    private static readonly Clip _lands = new("lands", 0.45f,
        Stretch(Whole, (0, 0.7f), (0.15f, 1.12f), (0.3f, 0.95f), (0.45f, 1)),
        Show("lids", (0, "closed"), (0.25f, null)),
        Call<PenguinSounds>(0.3f, static voice => voice.PlaySoundClip(Hello)));

    private static readonly Clip _waves = new("waves", 0.6f,
        Turn("wing-right", ToAndFro(0.6f, 2, -50, -85)),
        Turn(Whole, ToAndFro(0.6f, 1, -4, 4)),
        Show("beak", (0, "open")))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("isFly")],
        States =
        [
            new("Waits", _waits) { Transitions = [new("Flies", "isFly")] },
            new("Flies", _flies) { Transitions = [new("Lands", "!isFly") { Blend = 0 }] },
            new("Lands", _lands) { Transitions = [new("Waves")] },
            new("Waves", _waves),
        ],
    };

    public static SceneObject Make()
    {
        var snow = SnowPuff.Make();
        var penguin = RoadFigure.Make("cars_winter/penguin", RoadSortingOrders.OnRoad, _machine, size: Chance.Range(1, 1.25f));
        // Both are his feet. The solid one goes when he is hit, the other one feels the road.
        penguin.Add(new PolygonCollider());
        penguin.Add(new PolygonCollider { IsTrigger = true });
        var body = penguin.Get<Figure>()!.Data!.Body;
        penguin.Add("Touch", new BoxCollider { Size = body.Size, Offset = body.Center, IsTrigger = true }, new CornerTouchFilter())
            .Layer = Layers.FarTouch;
        // He turns over about his middle.
        penguin.Add(new Body { Mass = Mass, GravityFactor = 2, CenterOfMass = (0, 0.6f) });
        var voice = penguin.Add(new PenguinSounds { clips = [.. _sounds.Select(Content.Sound)] });
        penguin.Add(new Penguin
        {
            forceOnCollision = _speed,
            rotateAngle = Spin,
            soundIndexPadenieVsneg = Land,
            soundIndexOnFly = Wee,
            particle = snow,
        });
        penguin.Add("Snow", snow).Transform.Scale = Vector3.One / RoadScenery.Scale;
        penguin.Swells(_sounds[Hello]);
        return new SceneObject("Penguin's place", penguin, CarTriggerZone.Make(-Notices, 0, voice.EnableSound));
    }
}
