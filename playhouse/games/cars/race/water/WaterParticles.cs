namespace Playhouse.Games.Cars;

/// <summary>A puddle that splashes when a wheel drives in quickly enough.</summary>
public sealed class WaterParticles : Component, ITriggerEnter
{
    /// <summary>Where the splash begins, from the wheel's middle.</summary>
    internal Vector3 offset;
    internal ParticleEmitter splash = null!;
    internal SoundSource soundFX = null!;
    internal Color color = Color.Parse("#60b6ff");

    private const float Quick = 6;

    public void OnTriggerEnter(Collider other)
    {
        if (!other.SceneObject.IsWheel()
            || other.SceneObject.Parent?.Get<Body>() is not { } car || MathF.Abs(car.Velocity.X) < Quick)
            return;
        splash.StartColor = color;
        splash.Transform.Position = other.Transform.Position + offset;
        splash.Play();
        soundFX.Pitch = Chance.Range(0.6f, 1.8f);
        soundFX.Play();
    }
}
