/*
 * Once a collider tagged as the car enters, each step replays whichever emitters have run out,
 * every replay with a randomly picked clip.
 */
namespace Playhouse.Games.Cars;

/// <summary>Fireworks that begin when the car comes by, and go on, each burst with a bang.</summary>
public sealed class FinishFirework : Component, ITriggerEnter
{
    internal ParticleEmitter[] particles = [];
    internal SoundClip[] clips = [];
    internal bool isStarted;

    private SoundSource _audioSource = null!;

    protected override void OnStart() => _audioSource = SceneObject.Add(new SoundSource());

    /// <summary>
    /// The or keeps the flag up when something other than the car enters later.
    /// </summary>
    public void OnTriggerEnter(Collider other) => isStarted |= other.SceneObject.Tag == ConstantsCars.Car;

    protected override void OnStep()
    {
        if (!isStarted)
            return;
        foreach (var firework in particles)
        {
            if (firework.IsPlaying)
                continue;
            firework.Play();
            _audioSource.PlayOnce(Chance.Pick(clips), Chance.Range(0.6f, 1));
        }
    }
}
