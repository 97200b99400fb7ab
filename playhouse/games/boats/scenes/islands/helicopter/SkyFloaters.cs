/*
 * Builds the nine objects that float above the airfield, with the clips they play while idle and
 * when they answer. The static fields describe the kinds, and Make turns them into live parts,
 * hands these to one SkyShuffler together with the list of places, and hangs their scene objects
 * under "Sky". Birds and clouds need extra wiring, so they go through MakeBird and MakeCloud; the
 * other four need only the plain part. Some kinds are copies of earlier ones, so the order of the
 * fields matters.
 */
using Playhouse.Gameplay;
using static Playhouse.Games.Boats.SkyFloater;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>All that the helicopter meets on its way up.</summary>
internal static class SkyFloaters
{
    /// <summary>Seen from the middle of the island's water line, the lowest first: the helicopter fits between them.</summary>
    private static readonly Vector2[] _places =
    [
        (-3, 8.7f), (2.3f, 8.2f), (7.5f, 8.5f), (5.5f, 11.5f), (-0.6f, 11.7f), (-3, 14.4f),
        (2.3f, 14.7f), (7.5f, 14.5f), (4.9f, 17.3f),
    ];

    /// <summary>
    /// The wobble keeps the area roughly steady to the eye by overshooting less each time: 0.82,
    /// 1.13, 0.94, 1.04, then 1. The eyes are squeezed to 0.12 of their height from 0.1 to 0.6
    /// seconds, and the last keys bring everything back to rest, so that the idle clip can take
    /// over without a jump.
    /// </summary>
    private static readonly SkyFloater _balloons = new("sky-balloon-a", "balloon-squeak", (1.7f, 1.9f))
    {
        Life = Sways(6),
        Answer = new Clip("wobbles", 1.2f,
            Stretch(Middle, (0, 1), (0.1f, 0.82f), (0.28f, 1.13f), (0.48f, 0.94f), (0.7f, 1.04f), (1, 1)),
            Turn(Middle, (0, 0), (0.2f, 12), (0.5f, -9), (0.8f, 5), (1.2f, 0)),
            Scale(Eyes, (0, 1, 1), (0.1f, 1.1f, 0.12f), (0.6f, 1.1f, 0.12f), (0.75f, 1, 1))),
    };

    private static readonly SkyFloater _mouse = new("sky-balloon-b", "balloon-puff", (1.7f, 2.4f))
    {
        Life = Sways(8),
        Answer = new Clip("waves", 1.6f,
            Stretch(Middle, (0, 1), (0.15f, 0.9f), (0.4f, 1.08f), (0.8f, 1)),
            Lift("mouse", (0, 0), (0.2f, 0.16f), (0.45f, 0.05f), (0.7f, 0.16f), (1.6f, 0)),
            Turn("mouse", (0, 0), (0.2f, 10), (0.45f, -10), (0.7f, 8), (1, 0)),
            Turn("basket", ToAndFro(1.6f, 3, 0, 7)),
            Scale(Eyes, (0, 1, 1), (0.5f, 1, 0.1f), (0.65f, 1, 1))),
    };

    private static readonly SkyFloater _giraffe = new("sky-balloon-c", "balloon-squeak-low", (1.5f, 2.1f))
    {
        Life = Sways(7),
        Answer = new Clip("nods", 1.4f,
            Stretch(Middle, (0, 1), (0.1f, 0.86f), (0.3f, 1.1f), (0.55f, 0.96f), (0.8f, 1)),
            Turn("head", (0, 0), (0.2f, 16), (0.45f, -12), (0.7f, 12), (1, -4), (1.4f, 0)),
            Scale(Eyes, (0, 1, 1), (0.3f, 1, 0.1f), (0.5f, 1, 1))),
    };

    private static readonly SkyFloater _kite = new("sky-kite", "kite-flap", (1.4f, 1.7f))
    {
        Life = Sways(5, Turn("tail", ToAndFro(5, 5, -12, 12))),
        Answer = new Clip("loops", 1.3f, Turn(Middle, (0, 0), (1, 360), (1.3f, 360)), Turn("tail", ToAndFro(1.3f, 5, 0, 24))),
    };

    /// <summary>
    /// Wings and body both make four rounds in 1.6 seconds, 0.4 seconds a flap, so the body bobs in
    /// step with the wings. Change both counts together.
    /// </summary>
    private static readonly SkyFloater _bird = new("sky-bird", "pilot-chirp", (1.5f, 1.2f))
    {
        Life = new Clip("flies", 1.6f,
            Turn("wing*", ToAndFro(1.6f, 4, 12, -38)), Lift(Middle, ToAndFro(1.6f, 4, 0.04f, -0.05f)), Scale(Eyes, Blinks.At(0.9f)))
        { Loops = true, StaggersStart = true },
        Answer = new Clip("chirps", 1,
            Turn("beak", ToAndFro(0.8f, 3, 0, 16)), Turn("wing*", ToAndFro(1, 6, 12, -50)), Lift(Middle, (0, 0), (0.2f, 0.3f), (0.6f, 0))),
    };

    /// <summary>
    /// A copy with another size and colour; clips, sound and touch size come from _bird. Static
    /// fields are set from top to bottom, so this must stay below _bird, which would still be null
    /// otherwise.
    /// </summary>
    private static readonly SkyFloater _greenBird = _bird with { Scale = 0.8f, Tint = Color.Parse("#fff087") };

    /// <summary>
    /// The answer calls SkyGift.Give at its very start, so this kind needs a SkyGift on its
    /// picture, which MakeCloud adds. The eyes stay open until 2.8 seconds, longer than the 2.4
    /// seconds for which rain and snow are given out.
    /// </summary>
    private static readonly SkyFloater _cloud = new("sky-cloud-a", "cloud-boing", (2.2f, 0.9f))
    {
        Life = new Clip("sleeps", 4, Stretch(Middle, ToAndFro(4, 1, 1, 1.05f))) { Loops = true, StaggersStart = true },
        Answer = new Clip("wakes", 3.2f,
            Show(Eyes, (0, "awake"), (2.8f, "asleep")),
            Stretch(Middle, (0, 1), (0.1f, 0.7f), (0.3f, 1.2f), (0.5f, 0.9f), (0.75f, 1.06f), (1, 1)),
            Call<SkyGift>(0, gift => gift.Give())),
    };

    private static readonly SkyFloater _pinkCloud = _cloud with { Scale = 0.8f, Tint = Color.Parse("#ffd0de") };
    private static readonly SkyFloater _blueCloud = _cloud with { Scale = 1.1f, Tint = Color.Parse("#b4f0ff") };

    public static SkyShuffler Make()
    {
        // Four plain things, two birds and three clouds make nine, as many as there are entries in
        // _places. Keep the two lists equally long when adding a kind.
        FloatingSkyObject[] objects =
        [
            .. ((SkyFloater[])[_balloons, _mouse, _giraffe, _kite]).Select(static thing => thing.Make(new FloatingSkyObject())),
            MakeBird(_bird), MakeBird(_greenBird), MakeCloud(_cloud), MakeCloud(_pinkCloud), MakeCloud(_blueCloud),
        ];
        var sky = new SkyShuffler { _objects = objects, _places = _places };
        var place = new SceneObject("Sky", sky);
        foreach (var thing in objects)
            place.Add(thing.SceneObject);
        return sky;
    }

    /// <summary>
    /// Two sways of three degrees fill the clip, and the blinks are set as parts of its length, so
    /// they fall inside it whatever the length: for 6 seconds they come at 2.4 and 4.8.
    /// </summary>
    private static Clip Sways(float seconds, params ClipItem[] more) => new("floats", seconds,
        [Turn(Middle, ToAndFro(seconds, 2, -3, 3)), Scale(Eyes, Blinks.At(0.4f * seconds, 0.8f * seconds)), .. more])
    { Loops = true, StaggersStart = true };

    private static SkyBird MakeBird(SkyFloater kind)
    {
        var bird = kind.Make(new SkyBird());
        // The picture exists only once Make has run, so it is looked up afterwards.
        bird._picture = bird.SceneObject.GetBelow<Figure>()!.Transform;
        return bird;
    }

    private static FloatingSkyObject MakeCloud(SkyFloater kind)
    {
        var cloud = kind.Make(new SkyCloud());
        // Speed and life decide how far a gift falls: rain covers 4.5 to 6.5 units at speed 5,
        // snow only about 1.4 to 2.1 at 1.6.
        var gift = new SkyGift { _gifts = [Fall("rain-drop", 26, 5), Fall("snow-flake", 12, 1.6f), Fly("little-star"), Fly("confetti")] };
        // The emitters hang from the cloud itself and not from its picture, so the stretching of
        // the picture does not distort them.
        foreach (var emitter in gift._gifts)
            cloud.SceneObject.Add("Gift", at: (0, -0.3f), emitter);
        cloud.SceneObject.GetBelow<Figure>()!.SceneObject.Add(gift);
        return cloud;
    }

    private static ParticleEmitter Fall(string drawing, float rate, float speed) => Gift(drawing, new ParticleEmitter
    {
        Rate = rate,
        Duration = 2.4f,
        Shape = new BoxShape { Size = (2, 0.2f) },
        Life = (0.9f, 1.3f),
        Size = (0.5f, 1),
        Velocity = (0, -speed),
    });

    /// <summary>
    /// All 22 pieces leave at once, fly outwards and are then pulled down, unlike the steady stream
    /// from Fall.
    /// </summary>
    private static ParticleEmitter Fly(string drawing) => Gift(drawing, new ParticleEmitter
    {
        Burst = 22,
        Duration = 0.1f,
        Shape = new RoundShape { Size = (2, 0.8f) },
        Life = (1, 1.6f),
        Speed = (2, 5),
        Size = (0.6f, 1.2f),
        Turn = (0, 360),
        Spin = (-200, 200),
        Force = (0, -3.5f),
        StartColor = Bursts.RandomPartyColors,
    });

    private static ParticleEmitter Gift(string drawing, ParticleEmitter gift)
    {
        gift.Sprites = [Content.Art(drawing)];
        gift.Order = SeaSortingOrders.BeforeBoats - 2;
        // Nothing may come out before the cloud is touched, and one touch gives one shower.
        gift.PlayOnEnable = gift.Loops = false;
        gift.ColorOverLife = new Gradient { Alphas = [(0, 0), (0.1f, 1), (0.7f, 1), (1, 0)] };
        return gift;
    }
}
