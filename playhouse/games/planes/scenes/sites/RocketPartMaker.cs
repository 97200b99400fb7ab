/*
 * Makes the parts that can be dragged from the shelf onto the main rocket. Each is a thing with a
 * sorting group, the RocketParts behaviour, a grip and a holder with the picture, and gets its own
 * copies of the places where other parts can be fixed. The main rocket must already have its
 * LivelyRocket when MakeAll is called, because each picture's touch is joined to it.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Builds the parts of the workshop's rocket, three of each category.</summary>
internal sealed class RocketPartMaker(RocketConstructorBehaviour game, SpawnController spawn, MainRocket rocket, SceneObject shelf)
{
    private static readonly string[] _kinds = ["a", "b", "c"];
    /// <summary>
    /// The names of children in the drawings that mark where further parts go. Their order here is
    /// the order of targetTransforms.
    /// </summary>
    private static readonly string[] _carriers = ["next", "wing-left", "wing-right"];

    /// <summary>From the shelf upwards, and where the wings' pivots lie.</summary>
    private static readonly Vector2 _wingBeside = (0.5f, 0.9f);

    /// <summary>
    /// For "engine" it gives engine-a, engine-b and engine-c, in this order.
    /// </summary>
    public SceneObject[] MakeAll(string category, SpawnController.PartType type) =>
        Array.ConvertAll(_kinds, kind => Make($"{category}-{kind}", type));

    private SceneObject Make(string drawing, SpawnController.PartType type)
    {
        var picture = RocketFriends.Make(drawing);
        if (type == SpawnController.PartType.Jet)
            AddPuffs(picture, drawing);
        // Added to the reaction and not put in its place, so whatever the picture already does
        // when touched remains.
        picture.Get<TouchReaction>()!._reaction += rocket.Get<LivelyRocket>()!.Answer;
        // The holder lets the picture be moved apart from the thing that carries the grip and the
        // targets.
        var holder = new SceneObject("Picture", picture);
        var part = new RocketParts
        {
            _game = game,
            _spawn = spawn,
            _rocket = rocket,
            partType = type,
            _picture = holder.Transform,
            _standsBeside = type == SpawnController.PartType.Wing ? _wingBeside : Vector2.Zero,
            _group = new SortingGroup { Order = OrderOf(type) },
            _order = OrderOf(type),
        };
        var thing = shelf.Add(drawing, part._group, part, holder);
        part._dragGesture = PartGrip.AddTo(thing);
        // The places are made anew directly below the thing, at the same local positions as in the
        // picture, so they do not move with the holder. The spread runs the query once, so each is
        // added once.
        part.targetTransforms = [.. Carriers(picture).Select(place => thing.Add(place.Name, at: place.Transform.LocalPosition).Transform)];
        return thing;
    }

    /// <summary>Once the rocket is complete: aside over the pad, and from a pot upwards.</summary>
    private static void AddPuffs(SceneObject engine, string drawing)
    {
        engine.Add("Puffs", at: (0, 0.12f), Puffs(width: 1.5f, ((-1.3f, 1.3f), (0, 0.3f))));
        if (drawing == "engine-b")
            engine.Add("Steam", at: (1.14f, 1.34f), Puffs(width: 0.1f, ((0.3f, 0.8f), (0.6f, 1))));
    }

    /// <summary>
    /// They do not play by themselves. At 7 a second and 1.1 seconds of life at most, about eight
    /// are seen at once.
    /// </summary>
    private static ParticleEmitter Puffs(float width, MotionOverLife way) => new()
    {
        Sprites = [Content.Art("puff")],
        PlayOnEnable = false,
        Shape = new BoxShape { Size = (width, 0.1f) },
        Rate = 7,
        Life = (0.6f, 1.1f),
        Size = (0.6f, 1),
        Turn = (0, 360),
        Velocity = way,
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.4f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 0.9f), (1, 0)] },
    };

    /// <summary>
    /// A drawing need not have all three: Child gives null for a missing one, and OfType drops it.
    /// The targets can therefore be fewer, or none.
    /// </summary>
    private static IEnumerable<SceneObject> Carriers(SceneObject picture) =>
        _carriers.Select(picture.Child).OfType<SceneObject>();

    /// <summary>The wings lie behind the hull.</summary>
    private static int OrderOf(SpawnController.PartType type) => type == SpawnController.PartType.Wing ? 10 : 11 + (int)type;
}
