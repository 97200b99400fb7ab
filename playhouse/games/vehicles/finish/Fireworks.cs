using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>Fireworks for the end of a trip.</summary>
public static class Fireworks
{
    private const float Round = 2;
    private const float Volume = 0.35f;

    public static SoundClip[] Bangs => [Content.Sound("firework-a"), Content.Sound("firework-b")];

    /// <summary>One that bursts whenever it is played.</summary>
    /// <param name="delay">Seconds until its burst.</param>
    public static SceneObject Make(Color color, float delay, Vector3 at, float size, int order)
    {
        var burst = new ParticleEmitter
        {
            Sprites = [Content.Art("little-star")],
            InWorld = false,
            PlayOnEnable = false,
            Loops = false,
            StartDelay = delay,
            Duration = Round,
            Burst = Blossom.Stars,
            Life = 1.5f,
            SizeOverLife = Curve.Through((0, 0.2f), (0.35f, 1), (1, 0.5f)),
            ColorOverLife = new Gradient { Alphas = [(0, 1), (0.65f, 1), (1, 0)] },
            Order = order,
        };
        var firework = new SceneObject("Firework", burst, new Blossom { color = Color.Lerp(color, Color.White, 0.1f) });
        firework.Transform.LocalPosition = at;
        firework.Transform.Scale = new Vector3(size, size, 1);
        return firework;
    }

    /// <summary>One that bursts again and again from when it is switched on, each time with a bang.</summary>
    /// <param name="delay">Seconds until its first burst. Between two others are two seconds more.</param>
    public static SceneObject MakeLasting(Color color, float delay, Vector3 at, float size, int order)
    {
        var firework = Make(color, delay, at, size, order);
        var burst = firework.Get<ParticleEmitter>()!;
        burst.Loops = burst.PlayOnEnable = true;
        firework.Add(new ParticlesSound { audioClip = Bangs, volume = Volume, startSoundTime = delay });
        firework.Active = false;
        return firework;
    }
}
