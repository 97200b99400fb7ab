using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Lets what stands on the ground of the sea stir while a boat passes above, and answer a finger.</summary>
internal static class SeabedReactions
{
    /// <summary>The machine's bool that holds while a boat is above.</summary>
    public const string Stirred = "isStirred";

    /// <param name="area">Where a boat is felt: as wide as the picture, and from the sand up to the surface.</param>
    /// <param name="answer">The machine's state for a touch.</param>
    public static SceneObject Make(SceneObject picture, AnimatorMachine machine, Vector2 area, string answer, string sound)
    {
        picture.LitBySky().Add(new SortingGroup { Order = SeaSortingOrders.Finds });
        var animator = picture.Add(new Animator(machine) { KeepsState = true });
        picture.WithTouchReaction(answer, sound).Add(new CornerTouchFilter());
        var bubbles = Bubbles(area.X / 2);
        return new SceneObject(picture.Name, picture, new SceneObject("Bubbles", bubbles),
            new BoxCollider { Size = area, Offset = (0, area.Y / 2), IsTrigger = true },
            new BoatCollisionDetector { _animator = animator, parameterName = Stirred, _particles = [bubbles] });
    }

    private static ParticleEmitter Bubbles(float width) => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = SeaSortingOrders.Finds + 1,
        Shape = new BoxShape { Size = (width, 0.4f) },
        Rate = 5,
        Life = (1.2f, 2),
        Size = (0.2f, 0.6f),
        Velocity = ((-0.2f, 0.2f), (0.7f, 1.3f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 1), (0.8f, 0.9f), (1, 0)] },
    };
}
