using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A moon in a nightcap, asleep until a finger wakes it for a moment.</summary>
internal static class Moon
{
    // It is five times as far away as the road.
    private const float Size = 12;

    private static readonly Clip _sleeps =
        new("sleeps", 5, Show("lids", (0, "closed")), Turn(Whole, ToAndFro(5, 1, -3, 3))) { Loops = true };

    private static readonly Clip _wakes = new("wakes", 1.5f,
        Show("lids", (0, "open"), (0.7f, "closed"), (0.8f, "open"), (1.4f, "closed")),
        Stretch(Whole, (0, 1), (0.15f, 1.12f), (0.35f, 0.96f), (0.5f, 1)),
        Turn(Whole, ToAndFro(1.5f, 2, -6, 6)));

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(new("Sleeps", _sleeps), new MachineState("Wakes", _wakes));

    public static SceneObject Make()
    {
        var moon = Content.Figure("cars_night/moon", Size);
        moon.Add(new SortingGroup { Order = RoadSortingOrders.Sky + 2 });
        moon.Add(new Animator(_machine));
        return moon.WithTouchReaction("Wakes", "sparkle");
    }
}
