namespace Playhouse.Games.Cars;

/// <summary>Emitters that wait until the car comes.</summary>
internal static class RoadBurst
{
    /// <summary>Lets it throw out so many particles at once, each time that it is played.</summary>
    public static ParticleEmitter BurstsOnce(this ParticleEmitter emitter, int count)
    {
        emitter.PlayOnEnable = emitter.Loops = false;
        (emitter.Burst, emitter.Duration) = (count, 0.1f);
        return emitter;
    }
}
