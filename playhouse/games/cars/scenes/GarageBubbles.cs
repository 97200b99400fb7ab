/*
 * Builds the emitter that GarageScene places behind the car, low in the workshop.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Soap bubbles that rise behind the car now and then, and pop.</summary>
internal static class GarageBubbles
{
    /// <summary>
    /// A rate of 0.25 with lives of 7 to 10 keeps about two bubbles in view; the prewarm has some
    /// there from the start.
    /// </summary>
    public static SceneObject Make() => new("Soap bubbles",
        new ParticleEmitter
        {
            Sprites = [Content.Art("cars/soap-bubble")],
            Order = SortingOrders.Shadows,
            Rate = 0.25f,
            Duration = 30,
            PrewarmTime = 8,
            Life = (7, 10),
            Size = (0.45f, 0.9f),
            Shape = new BoxShape { Size = (17, 1) },
            Velocity = ((-0.15f, 0.15f), (0.6f, 0.9f)),
            SizeOverLife = Curve.Line((0, 0), (0.06f, 1)),
        },
        new ParticlesPlaySoundOnDie { clip = Content.Sound("pop-small") });
}
