namespace Playhouse.Games.Cars;

/// <summary>What flies about when the car comes.</summary>
internal static class RoadBurst
{
    /// <summary>So many at once, each time that it is told to play.</summary>
    public static ParticleEmitter BurstsOnce(this ParticleEmitter emitter, int count)
    {
        emitter.PlaysAtOnce = emitter.Loops = false;
        (emitter.Burst, emitter.Duration) = (count, 0.1f);
        return emitter;
    }
}
