/*
 * Builds a cake whose three tiers fly off, vanish and grow again on the spot. `Make` puts together
 * the trigger zone, the animator and two cream emitters, which it hands to `CakeSplash`. `Flies`
 * writes the keys of one tier, and `_flies` staggers them from the top tier down. One clip holds
 * both the flight and the return, so the cake is never built anew.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A cream cake on the road that the car drives through. A while later there is another one. It stands on its origin.</summary>
internal static class CreamCake
{
    private const float Touches = 4;
    /// <summary>
    /// Seconds until the tiers grow back. It must stay later than the last tier's vanishing at 0.16
    /// + 0.8 = 0.96, or the keys of `Flies` would be out of order.
    /// </summary>
    private const float Another = 5;

    /// <summary>
    /// The extra 0.6 is the time a tier takes to grow back: from nothing at 5 to 1.1 at 5.4 and to
    /// its full size at 5.6, where the clip ends.
    /// </summary>
    private static readonly Clip _flies = new("flies", Another + 0.6f,
    [
        .. Flies("tier-3", after: 0, height: 4),
        .. Flies("tier-2", after: 0.08f, height: 3),
        .. Flies("tier-1", after: 0.16f, height: 1.6f),
        Call<PlayCakeAnimation>(0.3f, static cake => cake.PlayCakeAnimationHero()),
    ]);

    /// <summary>
    /// No transition leads into "Tort", so it has to be started by its name. The way back to
    /// "Stands" asks for no parameter.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        States = [new("Stands", Movements.Still), new("Tort", _flies) { Transitions = [new("Stands")] }],
    };

    public static SceneObject Make()
    {
        // Opposite angles make the two bursts mirror each other. Both start 3 above the cake's
        // origin.
        var (right, left) = (Cream(angle: -62), Cream(angle: 62));
        var cake = new SceneObject("Cake",
            CarTriggerZone.Between(-Touches, Touches), new Animator(_machine),
            new CakeSplash { splashRight = right, splashLeft = left, cakeSound = Content.Sound("cars/cake-splat") },
            new PlayCakeAnimation { cakeSound = Content.Sound("drop") },
            RoadFigure.Make("cars/cake", RoadSortingOrders.OnRoad));
        cake.Add("Cream to the right", at: (0, 3), right);
        cake.Add("Cream to the left", at: (0, 3), left);
        cake.Transform.LocalPosition = (0, -0.5f);
        return cake;
    }

    /// <summary>Lets a tier fly along with a quick car, and over it.</summary>
    private static ClipItem[] Flies(string tier, float after, float height) =>
    [
        Move(tier, (after, 0, 0), (after + 0.3f, 4, height), (after + 0.8f, 12, 1), (Another, 0, 0)),
        Turn(tier, (after, 0), (after + 0.8f, -300), (Another, 0)),
        Scale(tier, (after, 1), (after + 0.5f, 0.9f), (after + 0.8f, 0), (Another, 0), (Another + 0.4f, 1.1f), (Another + 0.6f, 1)),
    ];

    /// <summary>
    /// Throws 50 drops in one burst. They keep their size for 70 percent of their life and then
    /// shrink to nothing.
    /// </summary>
    private static ParticleEmitter Cream(float angle) => new ParticleEmitter
    {
        Sprites = [Content.Art("cars/cream-drop")],
        Order = RoadSortingOrders.BeforeCar,
        Shape = new ConeShape { Opening = 80, Angle = angle, Width = 4 },
        Life = (0.7f, 1.3f),
        Speed = (16, 60),
        Size = (2, 6),
        Turn = (0, 360),
        Spin = (-200, 200),
        Force = (0, -45),
        SizeOverLife = Curve.Through((0, 1), (0.7f, 1), (1, 0)),
    }.BurstsOnce(50);
}
