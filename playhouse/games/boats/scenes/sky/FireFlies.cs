/*
 * Builds a swarm of fireflies amid drifting specks of light. Make puts the emitter and the
 * controller on one root, tells the controller how long the sky takes to change, and adds a
 * firefly for each entry in _places. Specks and fireflies all use the material DayLight.Lamps, so
 * a change to that material shows on all of them.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A few fireflies that dance over the water, in a cloud of little lights.</summary>
internal static class FireFlies
{
    private static readonly Vector2[] _places = [(-8.4f, 1.4f), (-3.6f, 0.3f), (0.6f, 1.7f), (4.4f, 0.5f)];

    /// <summary>
    /// The path ends at (0, 0), where it began, so the loop closes without a jump.
    /// </summary>
    private static readonly Clip _dances = new("dances", 8,
        Clip.Move(Clip.Middle,
            (0, 0, 0), (1.4f, 0.6f, 0.35f), (2.6f, 0.9f, -0.1f), (4.2f, 0, -0.3f), (5.6f, -0.7f, 0.2f), (6.9f, -0.4f, 0.45f), (8, 0, 0)),
        Clip.Turn("wing", Clip.ToAndFro(8, 64, -14, 16)),
        Clip.Fade("glow", Clip.ToAndFro(8, 6, 1, 0.45f)))
    { Loops = true, StaggersStart = true };

    public static SceneObject Make()
    {
        var swarm = new SceneObject("Swarm", Lights(), new FireFliesController { _fadeSeconds = SeaSky.ChangeSeconds });
        foreach (var place in _places)
            swarm.Add(MakeOne(), at: place);
        return swarm;
    }

    private static SceneObject MakeOne()
    {
        var firefly = Content.Figure("firefly");
        foreach (var part in firefly.GetAllBelow<SpriteRenderer>(Search.All))
            part.Material = DayLight.Lamps;
        firefly.Add(new SortingGroup { Order = SeaSortingOrders.FireFlies });
        firefly.Add(new ClipPlayer { First = _dances });
        firefly.Add(new CornerTouchFilter());
        firefly.Add(new TouchReaction { _sound = Content.Sound("firefly-giggle") });
        // The outer object takes the place in the swarm, which leaves the figure's own position
        // free.
        return new SceneObject("Firefly", firefly);
    }

    /// <summary>
    /// Seven specks a second that live 2.75 seconds on average make about 19 at a time. Each glows
    /// up twice and ends at zero, so none pops out of sight.
    /// </summary>
    private static ParticleEmitter Lights() => new()
    {
        Sprites = [Content.Art("sun-glow")],
        Color = Color.Parse("#f4ff9a"),
        IsAdditive = true,
        Material = DayLight.Lamps,
        Order = SeaSortingOrders.FireFlies,
        InWorld = false,
        Shape = new BoxShape { Size = (26, 2.6f) },
        Rate = 7,
        PrewarmTime = 3,
        Life = (2, 3.5f),
        Size = (0.05f, 0.12f),
        Velocity = ((-0.3f, 0.3f), (-0.15f, 0.25f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.25f, 0.9f), (0.5f, 0.3f), (0.75f, 0.9f), (1, 0)] },
    };
}
