namespace Playhouse.Games.Boats;

/// <summary>Something in the sea that stirs while a boat is at it.</summary>
public sealed class BoatCollisionDetector : Component, ITriggerEnter, ITriggerExit
{
    internal ParticleEmitter[] _particles = [];

    /// <summary>A bool of the animator.</summary>
    internal string parameterName = "";
    internal Animator _animator = null!;

    protected override void OnStart() => SetEmission(false);

    public void OnTriggerEnter(Collider other) => Stir(other, true);

    public void OnTriggerExit(Collider other) => Stir(other, false);

    private void Stir(Collider other, bool isStirred)
    {
        if (!other.IsBoat())
            return;
        _animator.Set(parameterName, isStirred);
        SetEmission(isStirred);
    }

    private void SetEmission(bool isOn)
    {
        foreach (var emitter in _particles)
            emitter.Emits = isOn;
    }
}
