using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Flowers in the lower corners of the airfield, with a ladybird on each tuft.</summary>
internal static class FlowerCorner
{
    /// <summary>The sorting order, before all that stands on the airfield.</summary>
    private const int Order = 2;

    private static readonly Clip _sways = new("sways", 5,
        Turn("back", ToAndFro(5, 2, -2, 2)),
        Turn("bug", ToAndFro(5, 1, -4, 4)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _rustles = new("rustles", 1.1f,
        Turn("back", (0, 0), (0.1f, 8), (0.35f, -7), (0.6f, 4), (0.85f, -2), (1.1f, 0)),
        Lift("bug", Key.Corner(0, 0), (0.22f, 0.75f), Key.Corner(0.45f, 0), (0.58f, 0.2f), Key.Corner(0.7f, 0)),
        Turn("bug", (0, 0), (0.22f, 18), (0.45f, 0)));

    private static readonly AnimatorMachine _machine =
        AnimatorMachine.Reactions(new("sways", _sways), new MachineState("rustles", _rustles));

    /// <param name="side">1 grows from the left corner to the right, -1 the other way.</param>
    public static SceneObject Make(int side)
    {
        var flowers = Content.Figure("airfield-corner");
        flowers.Transform.Scale = Vector3.Scale(flowers.Transform.Scale, (side, 1, 1));
        flowers.Add(new Animator(_machine));
        flowers.Add(new SortingGroup { Order = Order });
        return flowers.WithTouchReaction("rustles", "rustle");
    }
}
