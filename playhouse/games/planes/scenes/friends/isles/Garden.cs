/*
 * Sets up a garden in which a cloud's rain makes three plants grow. The cloud carries the rain, a
 * trigger box as deep as the rain falls, and the parts that move it: the meeting place's callback
 * tells GardenWatering to water, and a finger's drag goes to GardenWatering when it begins and to
 * CloudDrag when it ends. A plant's animator turns the parameter "growth" into a pose, so growing
 * means raising that number. The measures at the top are shared by the pictures, the rain and the
 * box, which keeps them in line.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cloud waters three plants, which shoot up. A finger may lead it, and a touched plant sneezes and begins anew.</summary>
internal static class Garden
{
    private const float Ground = -3.3f;

    /// <summary>From the ground up to the soil.</summary>
    private const float Soil = 0.88f;
    /// <summary>
    /// Places the cloud and also enters into the depth of the rain, so a higher cloud gets longer
    /// rain by itself.
    /// </summary>
    private const float CloudHeight = 3;

    /// <summary>From the cloud's middle down to where rain begins.</summary>
    private const float Underside = 0.88f;
    /// <summary>
    /// Used for both the falling drops and the box of the growth area, so that plants grow just
    /// where rain is seen.
    /// </summary>
    private const float RainWidth = 1.9f;
    private const float FallSpeed = 8;

    /// <summary>The height of a stem that has just come out, as a share of the full one.</summary>
    private const float Sprout = 0.12f;

    /// <summary>Where leaves and bloom sit on the stem.</summary>
    private static readonly (string Drawing, float LowLeaf, float HighLeaf, float Bloom)[] _plants =
        [("garden-plant-a", 0.6f, 0.92f, 1.94f), ("garden-plant-b", 0.44f, 0.76f, 2.06f), ("garden-plant-c", 0.54f, 0.8f, 1.88f)];

    private static readonly Flyer _cloud = new("garden-cloud", "cloud-puff")
    {
        Flight = new Clip("flies", 4,
            Lift(Middle, ToAndFro(4, 2, -0.08f, 0.08f)), Stretch(Middle, ToAndFro(4, 2, 1, 1.03f)), Turn("hat", ToAndFro(4, 1, -4, 4)),
            Scale("eye-*", Blinks.At(1.4f, 3.2f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.2f,
            Lift("hat", (0, 0), (0.2f, 0.5f), (0.6f, 0.5f), (0.8f, -0.04f), (0.95f, 0)),
            Turn("hat", (0, 0), (0.2f, 12), (0.6f, -12), (0.9f, 0)),
            SkyClipBuilder.Squeezes(), SkyClipBuilder.Cheers(1.1f)),
    };

    private static readonly AnimatorMachine _bed = AnimatorMachine.Reactions(
        new("life", SkyClipBuilder.Rest(3, Turn("worm", ToAndFro(3, 3, -10, 10)), SkyClipBuilder.Blinks(1.2f))));

    public static Encounter Friend => new("meet-garden", Make);

    private static SceneObject Make()
    {
        // Made before the place because the callback captures it. GardenWatering is looked up only
        // when the callback runs.
        var cloud = MakeCloud();
        var place = MeetingPlace.Make("Garden", () =>
        {
            cloud.Get<GardenWatering>()!.Water();
            Content.Sound("planes/plant-grows").PlayOnce();
        }, HeroAnimationType.Laugh);
        place.Add(Isle.Make(), at: (0, Ground));
        var bed = Content.Figure("garden-bed");
        bed.Add(new Animator(_bed));
        // The figure names its parts from 1 while the table counts from 0, so entry 0 goes into
        // "plant-1". Another entry in _plants needs a matching part in the bed's drawing.
        for (var i = 0; i < _plants.Length; i++)
            bed.Get<Figure>()!.Part($"plant-{i + 1}").Add(MakePlant(i));
        place.Add(bed, at: (0, Ground));
        place.Add(cloud, at: (0, CloudHeight));
        return place;
    }

    /// <summary>
    /// The order matters: CloudDrag takes the area and the rain, GardenWatering takes the
    /// CloudDrag, and the gesture calls methods of both.
    /// </summary>
    private static SceneObject MakeCloud()
    {
        var cloud = _cloud.MakeFigure();
        cloud.WatchPilot();
        cloud.Layer = Layers.SkyToys;
        var rain = cloud.Add("Rain", at: (0, -Underside), Rain()).Get<ParticleEmitter>()!;
        // The way from the cloud's underside to the soil: 3 - 0.88 + 3.3 - 0.88 = 4.54.
        var depth = CloudHeight - Underside - Ground - Soil;
        // A box is placed by its middle, so it goes half the depth below the underside, at -3.15.
        // With the cloud at 3, its lower edge is at -2.42, which is Ground + Soil. As a child of
        // the cloud it moves along, and so does the sound of rain on it.
        var area = cloud.Add(Growing.Area, at: (0, -Underside - depth / 2), new BoxCollider { Size = (RainWidth, depth), IsTrigger = true },
            new SoundSource { Clip = Content.Sound("garden-rain"), Loops = true, PlayOnEnable = true, Volume = 0.6f, Reach = 16 });
        var drag = cloud.Add(new CloudDrag { _growthArea = area, _rain = rain });
        var watering = cloud.Add(new GardenWatering { _cloud = drag });
        cloud.Add(new DragGesture { Began = new SceneEvent(watering.GoWithFinger), Ended = new SceneEvent(drag.OnEndDrag) });
        return cloud;
    }

    /// <summary>
    /// A drop lives just as long as it needs to reach the soil: 4.54 / 8, about 0.57 seconds. At 90
    /// a second some 51 drops are in the air, well under MaxCount, so the stream has no gaps.
    /// </summary>
    private static ParticleEmitter Rain() => new()
    {
        Sprites = [Content.Art("garden-drop")],
        Shape = new BoxShape { Size = (RainWidth, 0.1f) },
        Rate = 90,
        MaxCount = 120,
        Life = (CloudHeight - Underside - Ground - Soil) / FallSpeed,
        Velocity = (0, -FallSpeed),
        Size = (0.8f, 1.6f),
    };

    /// <summary>
    /// Takes an index into _plants, from 0. The index also sets the pitch of the sneeze, 0.85, 1
    /// and 1.15, so the plants can be told apart by ear.
    /// </summary>
    private static SceneObject MakePlant(int number)
    {
        var plant = Content.Figure(_plants[number].Drawing);
        plant.Add(new Animator(MachineOf(number)));
        // Reaches from -0.1 to 2.5 above the plant's foot. The growth clip scales the stem, leaves
        // and bloom and not the plant as a whole, so a mere sprout can be touched over the same
        // height.
        plant.Add(new BoxCollider { Size = (1.35f, 2.6f), Offset = (0, 1.2f), IsTrigger = true });
        plant.Add(new CornerTouchFilter());
        // The plant answers by itself. Without an answer here it would be squeezed as well.
        plant.Add(new TouchReaction
        {
            _sound = Content.Sound("plant-sneeze"),
            _pitch = 0.85f + 0.15f * number,
            _reaction = static () => { },
        });
        plant.Add(new Growing { _growthSpeed = 4 });
        return plant;
    }

    /// <summary>
    /// "Grows" takes its time from the parameter and not from the clock, and its clip is 1 long, so
    /// a growth of 0.5 shows the pose at 0.5. The layer above sways meanwhile; it turns parts and
    /// blinks the eyes, tracks that "Grows" leaves alone, so the two don't fight. The blinks come
    /// at 1, 1.6 and 2.2 seconds, so the plants don't blink together.
    /// </summary>
    private static AnimatorMachine MachineOf(int number)
    {
        var (_, low, high, bloom) = _plants[number];
        return new()
        {
            Parameters = [Parameter.Float("growth")],
            States =
            [
                new("Grows", new Clip("grows", 1, Grown(low, high, bloom))) { TimeParameter = "growth" },
                new("Reset", new Clip("resets", 0.6f,
                    [.. Seedling(low, high, bloom), Stretch(Whole, (0, 1), (0.1f, 1.6f), (0.25f, 0.6f), (0.4f, 1.2f), (0.6f, 1))]))
                {
                    // "Grows" shows the pose for the current growth at once, so the parameter has
                    // to be back at 0 by now, or the seedling would jump.
                    Transitions = [new("Grows")],
                },
            ],
            Above =
            [
                new("Wind", new MachineState("sways", SkyClipBuilder.Rest(3,
                    Turn(Whole, ToAndFro(3, 2, -3, 3)), Turn("bloom", ToAndFro(3, 2, 5, -5)), Turn("leaf-1", ToAndFro(3, 3, -5, 5)),
                    Turn("leaf-2", ToAndFro(3, 3, 5, -5)), Scale("eyes", Blinks.At(1 + number * 0.6f))))),
            ],
        };
    }

    /// <summary>The growth of a plant: at 0 it has just come out, at 1 it is as drawn.</summary>
    private static ClipItem[] Grown(float low, float high, float bloom) =>
    [
        Scale("stem", (0, 1, Sprout), (1, 1, 1)),
        Lift("leaf-1", (0, -low * (1 - Sprout)), (1, 0)),
        Lift("leaf-2", (0, -high * (1 - Sprout)), (1, 0)),
        Lift("bloom", (0, -bloom * (1 - Sprout)), (1, 0)),
        Scale("leaf-*", (0, 0.25f), (0.3f, 0.4f), (1, 1)),
        Scale("bloom", (0, 0.35f), (0.4f, 0.45f), (1, 1)),
    ];

    /// <summary>
    /// Holds the pose that Grown has at 0, with single keys, so its numbers must change along with
    /// those there. Parts are lowered by 1 - Sprout of their height: the bloom at 1.94 drops by
    /// about 1.71 to 0.23, which is the tip of a stem at 12 percent.
    /// </summary>
    private static ClipItem[] Seedling(float low, float high, float bloom) =>
    [
        Scale("stem", (0, 1, Sprout)), Lift("leaf-1", (0, -low * (1 - Sprout))), Lift("leaf-2", (0, -high * (1 - Sprout))),
        Lift("bloom", (0, -bloom * (1 - Sprout))), Scale("leaf-*", (0, 0.25f)), Scale("bloom", (0, 0.35f)),
    ];
}
