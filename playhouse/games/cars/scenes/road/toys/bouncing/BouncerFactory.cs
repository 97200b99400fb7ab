using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>What throws the car up, and swings out itself before it throws again.</summary>
internal static class BouncerFactory
{
    private const string IsThrowing = "Throws";

    // As broad as the lane.
    private const float Size = 1.4f;

    /// <param name="swing">When it ends, the next car may come.</param>
    public static AnimatorMachine Machine(Clip rest, float seconds, params ReadOnlySpan<ClipItem> swing) => new()
    {
        Parameters = [Parameter.Bool(IsThrowing)],
        States =
        [
            new("Rests", rest) { Transitions = [new("Swings", IsThrowing) { Blend = 0 }] },
            new("Swings", new Clip("swings", seconds, [.. swing, Clip.Call<Bouncer>(seconds, Ready)])) { Transitions = [new("Rests")] },
        ],
    };

    /// <param name="size">The size of the trigger, which stands on the road.</param>
    public static SceneObject Make(string drawing, AnimatorMachine machine, Vector2 size, Bouncer bouncer, string sound)
    {
        bouncer.parametr = IsThrowing;
        return new SceneObject(drawing,
            Content.Figure($"cars/{drawing}", RoadScenery.Scale * Size),
            new SortingGroup { Order = RoadSortingOrders.OnRoad },
            new Animator(machine),
            new BoxCollider { Size = size, Offset = (0, size.Y / 2), IsTrigger = true },
            new Sound { clip = Content.Sound($"cars/{sound}") }, new PushOnward(), bouncer);
    }

    private static void Ready(Bouncer bouncer)
    {
        bouncer.ResetParametr();
        bouncer.SwitchOnCollider();
    }
}
