using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>The fireworks of a finish.</summary>
internal static class RaceFireworks
{
    private static SoundClip[] Bangs => [Content.Sound("firework-a"), Content.Sound("firework-b")];

    /// <summary>Over the arch, from the moment when the car is so many units before it.</summary>
    public static SceneObject OfArch(float before)
    {
        SceneObject[] fireworks = [.. Enumerable.Range(0, 3).Select(i => Make(i, at: (i * 9 - 9, 17 + i % 2 * 3), size: 4, loops: false))];
        var arch = new SceneObject("Fireworks of the arch", fireworks);
        arch.Add(new BoxCollider { Size = (2, 160), Offset = (-before, 0), IsTrigger = true });
        arch.Add(new FinishFirework
        {
            particles = [.. fireworks.Select(firework => firework.Get<ParticleEmitter>()!)],
            clips = Bangs,
        });
        return arch;
    }

    /// <summary>Around the driver's pose.</summary>
    public static SceneObject OfPose()
    {
        SceneObject[] fireworks = [.. Enumerable.Range(0, 5).Select(i => Make(i, at: (i * 4.5f - 9, 5 + i % 2 * 2), size: 2, loops: true))];
        foreach (var firework in fireworks)
        {
            var delay = firework.Get<ParticleEmitter>()!.StartDelay;
            firework.Add(new ParticlesSound { audioClip = Bangs, volume = 0.35f, startSoundTime = delay });
            firework.Active = false;
        }
        var pose = new SceneObject("Fireworks of the pose", fireworks);
        pose.Add(new FinishFireworks2 { partciles = fireworks });
        return pose;
    }

    private static SceneObject Make(int number, Vector3 at, float size, bool loops)
    {
        var burst = Bursts.Firework(Bursts.PartyColors[number], delay: number * 0.35f);
        burst.Order = RoadOrders.OnRoad - 1;
        burst.Loops = burst.PlaysAtOnce = loops;
        burst.Duration = 2;
        var firework = new SceneObject("Firework", burst);
        firework.Transform.LocalPosition = at;
        firework.Transform.Scale = new Vector3(size, size, 1);
        return firework;
    }
}
