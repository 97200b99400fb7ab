/*
 * Makes the templates for all that can hang on the hook, and the small pictures of prizes for the
 * line under the jetty. Prizes and junk are built differently, but both get a machine from Moves,
 * with the same five states, and a FishingObject from MakeCatch, which plays them by name. Picture
 * works from a finished prize: it reuses the drawing and the machine, so the copy moves just as
 * the prize does.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What swims past the jetty: prizes that the boat takes, and junk.</summary>
internal static class Catches
{
    // Degrees by which a tail wags.
    private const float FishTail = 24;
    private const float WhaleTail = 15;

    /// <summary>So heavy that it sinks.</summary>
    private const float JunkMass = 9;
    private const float JunkRadius = 0.65f;

    /// <summary>The height of the jump from the hook into the boat.</summary>
    private const float JumpHeight = 0.7f;

    private const float PictureSize = 0.76f;
    private const float GiggleVolume = 0.7f;

    /// <summary>It hops and shakes.</summary>
    private static readonly Clip _giggles = new("giggles", 1.1f,
        Lift("body", ToAndFro(1.1f, 3, 0, 0.22f)),
        Turn("body", ToAndFro(1.1f, 4, -13, 13)),
        Turn("tail", ToAndFro(1.1f, 6, -26, 26)));

    /// <summary>
    /// This must stay below _giggles: static fields are set from top to bottom, and Moves reads
    /// _giggles while these templates are made. Above it, the Giggles state would get null. The key
    /// and the wheels turn a full 360 degrees in 1.2, the length of the swimming loop, so they
    /// don't jump when it starts again.
    /// </summary>
    public static Template[] Prizes { get; } =
    [
        MakePrize("catch-sweet", FishTail, isEatable: true),
        MakePrize("catch-biscuit", FishTail, isEatable: true),
        MakePrize("catch-melon", FishTail, isEatable: true),
        MakePrize("catch-clockwork", FishTail, isEatable: false, Turn("key", Key.Linear(0, 0), Key.Linear(1.2f, -360))),
        MakePrize("catch-whistle", WhaleTail, isEatable: false, Turn("wheel*", Key.Linear(0, 0), Key.Linear(1.2f, -360))),
    ];

    public static Template[] Junk { get; } = [.. ((string[])["junk-boot", "junk-sock", "junk-can"]).Select(MakeJunk)];

    /// <param name="more">What else moves as it swims.</param>
    private static Template MakePrize(string drawing, float tail, bool isEatable, params ClipItem[] more)
    {
        // The extra lines go into swimming alone, so a key or wheel has no movement of its own
        // while the prize wriggles or dangles.
        var moves = Moves(
            swims: Loop("swims", 1.2f, [Turn("tail", ToAndFro(1.2f, 2, -tail, tail)), Turn("body", ToAndFro(1.2f, 1, -3, 3)), .. more]),
            wriggles: new Clip("wriggles", 0.5f, Turn("tail", ToAndFro(0.5f, 3, -tail, tail)), Turn("body", ToAndFro(0.5f, 2, 0, 16))),
            dangles: Loop("dangles", 0.9f, Turn("tail", ToAndFro(0.9f, 3, -tail, tail)), Turn("body", ToAndFro(0.9f, 1, -16, 16))));
        // Made once for each template and shared by its copies. The function below runs for each
        // copy and gives it a FishingObject of its own.
        var thing = new LooseThing(drawing) { IsEatable = isEatable, StateMachine = moves };
        return new Template(drawing, () =>
        {
            var prize = thing.Make();
            prize.Transform.LocalPosition = Vector3.Zero;
            prize.Add(MakeCatch(isJunk: false));
            return prize;
        });
    }

    /// <summary>A small copy, which swims on the spot and giggles when it is touched.</summary>
    public static SceneObject Picture(SceneObject prize)
    {
        // The prize must have a Figure with data and an Animator with a machine, or this throws.
        // The copy gets no FishingObject, so it is a picture and not another catch.
        var picture = Figure.Make(prize.Get<Figure>()!.Data!, PictureSize);
        picture.Add(new SortingGroup());
        var moves = picture.Add(new Animator(prize.Get<Animator>()!.Machine!));
        moves.Play(FishingObject.Swims);
        // A touch starts the giggle from 0 even in the middle of one. The machine then leads back
        // to swimming, so nothing has to be reset here.
        picture.Add(new TouchReaction
        {
            _reaction = () => moves.PlayFrom(FishingObject.Giggles, 0, blend: 0.06f),
            _sound = Content.Sound("whirl-giggle"),
            _volume = GiggleVolume,
        });
        return picture;
    }

    private static Template MakeJunk(string drawing)
    {
        var moves = Moves(
            swims: Loop("swims", 3, Turn("body", ToAndFro(3, 1, -12, 12))),
            wriggles: new Clip("wriggles", 0.5f, Turn("body", ToAndFro(0.5f, 2, -14, 20))),
            dangles: Loop("dangles", 0.7f, Turn("body", ToAndFro(0.7f, 1, -22, 22))));
        return new Template(drawing, () =>
        {
            // Junk is no LooseThing, so its sorting, collider, body and layer are put on by hand.
            var junk = Content.Figure(drawing);
            junk.Add(new SortingGroup { Order = ObjectDrag.FreeOrder });
            junk.Add(new Animator(moves));
            junk.Add(new CircleCollider { Radius = JunkRadius, IsTrigger = true });
            junk.Add(new Body { Mass = JunkMass, Kind = BodyKind.Kinematic });
            junk.Add(MakeCatch(isJunk: true));
            junk.Layer = Layers.LooseThings;
            return junk;
        });
    }

    private static FishingObject MakeCatch(bool isJunk)
    {
        // Prizes and junk differ here only in _canPenalize.
        var thing = new FishingObject { _jumpPower = JumpHeight, _canPenalize = isJunk };
        thing._onGiggle.Add(static () => Content.Sound("whirl-giggle").PlayOnce(GiggleVolume));
        return thing;
    }

    private static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, lines) { Loops = true, StaggersStart = true };

    /// <summary>
    /// Wriggles and Giggles go on to Swims by themselves. The other three have no way out and last
    /// until another state is played. Rests has a clip without lines, so it moves nothing.
    /// </summary>
    private static AnimatorMachine Moves(Clip swims, Clip wriggles, Clip dangles) => new()
    {
        States =
        [
            new(FishingObject.Rests, new Clip("rests", 1)),
            new(FishingObject.Swims, swims),
            new(FishingObject.Wriggles, wriggles) { Transitions = [new(FishingObject.Swims)] },
            new(FishingObject.Giggles, _giggles) { Transitions = [new(FishingObject.Swims)] },
            new(FishingObject.Dangles, dangles),
        ],
    };
}
