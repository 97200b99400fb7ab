namespace Playhouse.Games.Cars;

/// <summary>A tree that sheds leaves while the car drives past.</summary>
public sealed class TreeLeafFall : Component, ITriggerStay
{
    /// <summary>Seconds from one shower to the next.</summary>
    internal float delay;
    internal ParticleEmitter leaf = null!;

    /// <summary>Where the shower begins, from the tree's foot.</summary>
    internal Vector3 offset;

    private const float Quick = 5;

    private float lastGen = float.NegativeInfinity;

    public void OnTriggerStay(Collider other)
    {
        if (Clock.Time < lastGen + delay || other.Get<CarWheel>() is not { } car || MathF.Abs(car.rb2d.Velocity.X) < Quick)
            return;
        lastGen = Clock.Time;
        leaf.Transform.Position = Transform.Position + offset;
        leaf.Play();
    }
}
