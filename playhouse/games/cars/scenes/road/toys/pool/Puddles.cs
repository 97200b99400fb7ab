/*
 * Lays out the puddles from a table of places and sizes, all with the same water fill. Each puddle
 * has its own emitter and sound, which serve both the WaterParticles component for the wheels and
 * the handler for taps.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Three puddles on the lane that splash under quick wheels. The first lies on the origin; the road is level below them.</summary>
internal static class Puddles
{
    private static readonly (float X, float Size)[] _puddles = [(0, 0.9f), (9, 1.15f), (18, 0.75f)];

    public static SceneObject Make(RoadStyle style)
    {
        var fill = PoolFill.Water(style);
        return new SceneObject("Puddles", [.. _puddles.Select(puddle => Make(fill, puddle.X, puddle.Size))]);
    }

    private static SceneObject Make(PoolFill fill, float x, float size)
    {
        // Emitter and sound are made first because WaterParticles, the scene and the tap handler
        // must all hold the same ones.
        var splash = Splash(fill);
        var sound = new SoundSource { Clip = Content.Sound("cars/water-splash-b"), Volume = 0.7f };
        var puddle = RoadScenery.Picture("cars/puddle", (x, -0.1f), RoadSortingOrders.OnRoad);
        puddle.Transform.Scale *= size;
        // The fill's light lies halfway between white and the road's light: where the road has
        // 0.4, the puddle gets 0.7.
        puddle.Get<SpriteRenderer>()!.Color = fill.Light;
        puddle.Add(sound);
        puddle.Add(new BoxCollider { IsTrigger = true });
        puddle.Add(new WaterParticles { offset = (0, -1), splash = splash, soundFX = sound, color = fill.Light });
        puddle.Add("Splash", splash);
        // A tap splashes at the finger with the full burst of 14 drops, without going through
        // WaterParticles.
        return puddle.OnTap(finger =>
        {
            splash.EmitAt(finger, splash.Burst);
            sound.Play();
        });
    }

    /// <summary>
    /// It doesn't play on its own, but only when wheels or a finger call for it.
    /// </summary>
    private static ParticleEmitter Splash(PoolFill fill) => new()
    {
        Sprites = [fill.Drop],
        Order = RoadSortingOrders.BeforeCar,
        Shape = new ConeShape { Opening = 100, Width = 0.7f },
        PlayOnEnable = false,
        Loops = false,
        // The next wheel comes soon.
        Duration = 0.03f,
        Burst = 14,
        Life = (0.3f, 0.6f),
        Speed = (4, 9),
        Size = (0.8f, 1.8f),
        Force = (0, -13),
        StartColor = fill.Light,
        ColorOverLife = new Gradient { Alphas = [(0.7f, 1), (1, 0)] },
    };
}
