using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Flies over an island that is open. A touch makes it somersault, and let go of what it carries.</summary>
internal static class VisitingBird
{
    /// <summary>How far to the right of the island's middle it leaves the picture.</summary>
    private const float Goal = 10;

    private const string Tumbles = "tumbles";

    private static readonly Clip _tumbles = new(Tumbles, 0.8f,
        Turn(Middle, (0, 0), (0.7f, 360), Key.Stepped(0.8f, 360)),
        Turn("wing*", ToAndFro(0.8f, 4, 10, -50)),
        Scale("eyes", (0, 1, 1), (0.08f, 1.2f, 1.2f), (0.7f, 1, 1)))
    { SkipsBlend = true };

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions("fly", new MachineState(Tumbles, _tumbles));

    /// <param name="things">It brings one of them.</param>
    public static SceneObject Make(string drawing, string call, Template[] things)
    {
        var birds = new SceneObject("Birds", new IslandBird { _templates = [new(drawing, () => MakeBird(drawing, call, things))] });
        birds.Transform.LocalPosition = (Goal, 0);
        return new SceneObject($"Sky of {drawing}", birds, new SortingGroup { Order = SeaSortingOrders.IslandBirds });
    }

    private static SceneObject MakeBird(string drawing, string call, Template[] things)
    {
        var figure = Content.Figure(drawing);
        var moves = new Animator(_machine) { Enabled = false };
        figure.Add(moves);
        var load = new BirdLoad { _things = things };
        return new SceneObject(drawing, figure, load, new IslandBirdMove { Animators = [moves] }, new CornerTouchFilter(), new TouchReaction
        {
            _sound = Content.Sound(call),
            _reaction = () =>
            {
                moves.Set(Tumbles);
                load.Release();
            },
        });
    }
}
