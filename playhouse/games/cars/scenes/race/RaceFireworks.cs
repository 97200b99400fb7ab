using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>The fireworks of a finish.</summary>
internal static class RaceFireworks
{
    /// <summary>The order of all fireworks: in the sky, behind the houses at the finish.</summary>
    private const int Order = RoadSortingOrders.Scenery;

    /// <summary>Fireworks over the arch, which begin when the car is so many units before it.</summary>
    public static SceneObject OfArch(float before)
    {
        SceneObject[] fireworks =
        [
            .. Enumerable.Range(0, 3).Select(i =>
                Fireworks.Make(Bursts.PartyColors[i], DelayOf(i), at: (i * 9 - 9, 17 + i % 2 * 3), size: 2.2f, Order)),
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

    /// <summary>Fireworks over the driver's pose.</summary>
    public static SceneObject OfPose()
    {
        SceneObject[] fireworks =
        [
            .. Enumerable.Range(0, 5).Select(i => Fireworks.MakeLasting(
                ColorOf(i), DelayOf(i), at: (i * 4 - 8, 7.8f + i % 2 * 0.5f), size: 0.9f, Order)),
        ];
        var pose = new SceneObject("Fireworks of the pose", fireworks);
        pose.Add(new FinishFireworks2 { partciles = fireworks });
        return pose;
    }

    /// <summary>The last ones are in the photo: a blue one would be lost in the sky.</summary>
    private static Color ColorOf(int firework) => Bursts.PartyColors[(firework + 3) % Bursts.PartyColors.Length];

    private static float DelayOf(int firework) => firework * 0.35f;
}
