using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Who lives below the road. A sleeper opens an eye when he is touched.</summary>
internal static class Burrow
{
    private static readonly Clip _peeps = new("peeps", 1.6f, Show("eye", (0.08f, "open"), (1.4f, null)));

    public static SceneObject Make()
    {
        var burrow = RoadFigure.Make("earth-mole", RoadSortingOrders.InEarth);
        return burrow.Get<Figure>()!.Shown("eye") == null
            ? burrow.Swells("bubble", by: 0.15f)
            : burrow.WithTouchReaction(_peeps, "bubble");
    }
}
