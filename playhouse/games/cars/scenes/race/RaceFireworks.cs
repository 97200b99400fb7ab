using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>The fireworks of a finish.</summary>
internal static class RaceFireworks
{
    private const int Order = RoadOrders.OnRoad - 1;

    /// <summary>Over the arch, from the moment when the car is so many units before it.</summary>
    public static SceneObject OfArch(float before)
    {
        SceneObject[] fireworks =
        [
            .. Enumerable.Range(0, 3).Select(i =>
                Fireworks.Make(Bursts.PartyColors[i], DelayOf(i), at: (i * 9 - 9, 17 + i % 2 * 3), size: 4, Order)),
        ];
        var arch = new SceneObject("Fireworks of the arch", fireworks);
        arch.Add(new BoxCollider { Size = (2, 160), Offset = (-before, 0), IsTrigger = true });
        arch.Add(new FinishFirework
        {
            particles = [.. fireworks.Select(firework => firework.Get<ParticleEmitter>()!)],
            clips = Fireworks.Bangs,
        });
        return arch;
    }

    /// <summary>Around the driver's pose.</summary>
    public static SceneObject OfPose()
    {
        SceneObject[] fireworks =
        [
            .. Enumerable.Range(0, 5).Select(i =>
                Fireworks.MakeLasting(Bursts.PartyColors[i], DelayOf(i), at: (i * 4.5f - 9, 5 + i % 2 * 2), size: 2, Order)),
        ];
        var pose = new SceneObject("Fireworks of the pose", fireworks);
        pose.Add(new FinishFireworks2 { partciles = fireworks });
        return pose;
    }

    private static float DelayOf(int firework) => firework * 0.35f;
}
