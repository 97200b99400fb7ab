using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Builds the parts of the workshop's rocket, three of each category.</summary>
internal sealed class RocketPartMaker(RocketConstructorBehaviour game, SpawnController spawn, MainRocket rocket, SceneObject shelf)
{
    /// <summary>What those in a window and on the antennas do now and then, and when they are touched.</summary>
    private const string Waves = "Waves";

    private static readonly string[] _kinds = ["a", "b", "c"];
    private static readonly string[] _carriers = ["next", "wing-left", "wing-right"];

    private static readonly AnimatorMachine _animal = AnimatorMachine.Reactions(
        new("Waits", SkyMoves.Rest(5, SkyMoves.Blinks(1.7f, "eye-*"), SkyMoves.Sways("paw", 5, 5))),
        new MachineState(Waves, new Clip("waves", 1.5f,
            SkyMoves.Squeezes(),
            Turn("paw", ToAndFro(1.4f, 4, 0, -38)),
            SkyMoves.Cheers(until: 1.4f))));

    /// <summary>From the shelf upwards, and where the wings' pivots lie.</summary>
    private static readonly Vector2 _wingBeside = (0.5f, 0.9f);

    public SceneObject[] MakeAll(string category, SpawnController.PartType type) =>
        Array.ConvertAll(_kinds, kind => Make($"{category}-{kind}", type));

    private SceneObject Make(string drawing, SpawnController.PartType type)
    {
        var picture = Content.Figure(drawing);
        if (type == SpawnController.PartType.Base)
        {
            picture.Add(new Animator(_animal));
            picture.Ticklish(Waves, "part-taken");
        }
        else
        {
            picture.Add(new Tickles { _sound = Content.Sound("part-taken") });
        }
        var holder = new SceneObject("Picture", picture);
        var part = new RocketParts
        {
            _game = game,
            _spawn = spawn,
            _rocket = rocket,
            partType = type,
            _dragGesture = new DragGesture(),
            _touch = new TouchGesture(),
            _picture = holder.Transform,
            _standsBeside = type == SpawnController.PartType.Wing ? _wingBeside : Vector2.Zero,
            _group = new SortingGroup { Order = OrderOf(type) },
            _order = OrderOf(type),
        };
        var touched = new BoxCollider { IsTrigger = true };
        var thing = shelf.Add(drawing, part._group, touched, part, part._dragGesture, part._touch, holder);
        thing.Layer = Layers.SkyGames;
        touched.Size = Vector2.Max(touched.Size, (TouchArea.Fingertip, TouchArea.Fingertip));
        part.targetTransforms = [.. Carriers(picture).Select(place => thing.Add(place.Name, at: place.Transform.LocalPosition).Transform)];
        return thing;
    }

    private static IEnumerable<SceneObject> Carriers(SceneObject picture) =>
        _carriers.Select(picture.Child).OfType<SceneObject>();

    /// <summary>The wings lie behind the hull.</summary>
    private static int OrderOf(SpawnController.PartType type) => type == SpawnController.PartType.Wing ? 10 : 11 + (int)type;
}
