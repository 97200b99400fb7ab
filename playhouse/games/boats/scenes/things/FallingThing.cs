/*
 * Hides a toy at the height of a little cloud until its place comes into view. Then Begin wakes
 * the toy, whose FallingObjectAnimation takes over, and lets the cloud puff once with a whistle.
 * The view that waits is on the place, since the toy itself is still inactive.
 */
namespace Playhouse.Games.Boats;

/// <summary>A toy that hops out of a little cloud in the distance, and into the sea, as soon as somebody comes by.</summary>
internal static class FallingThing
{
    private const float Height = 3.9f;

    private static readonly string[] _toys = ["toy-beach-ball", "toy-teddy", "toy-top"];

    /// <summary>
    /// Reads _toys as the class is set up, so it has to stay below that field.
    /// </summary>
    public static Template[] All { get; } = [.. _toys.Select(toy => new Template($"Falling {toy}", () => Make(toy)))];

    private static SceneObject Make(string toy)
    {
        var thing = new LooseThing(toy).Make();
        thing.Add(new FallingObjectAnimation { timeBeforeAnimation = 0.15f, move_Ease = Ease.InOutSine });
        // LooseThing.Make put it at the water line; here it starts at the middle of its place, 3.9
        // up, and keeps its depth.
        thing.Transform.LocalPosition = (0, 0, LooseThings.Depth);
        thing.Active = false;
        var view = new ObjectView { width = -12 };
        var cloud = Cloud();
        var place = new SceneObject("Falling", thing, view, cloud);
        place.Transform.LocalPosition = (0, Height);
        view.CallWhenIn.Add(() => Begin(thing, cloud));
        return place;
    }

    private static void Begin(SceneObject thing, ParticleEmitter cloud)
    {
        // Goes on only for a toy that still exists and is inactive, so coming into view again does
        // not repeat the fall of one already awake.
        if (thing.Alive() is not { Active: false })
            return;
        thing.Active = true;
        cloud.Restart();
        Content.Sound("slide-whistle-down").PlayOnce(volume: 0.5f);
    }

    /// <summary>
    /// With a rate of 0 and no loop, the only puffs are the 9 of the burst that Restart sets off.
    /// </summary>
    private static ParticleEmitter Cloud() => new()
    {
        Sprites = [Content.Art("puff")],
        Order = SeaSortingOrders.Clouds,
        PlayOnEnable = false,
        Loops = false,
        Rate = 0,
        Burst = 9,
        Life = (1.2f, 2),
        Speed = (0.2f, 0.8f),
        Size = (0.5f, 1.1f),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.6f, 0.7f), (1, 0)] },
    };
}
