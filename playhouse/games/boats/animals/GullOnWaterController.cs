namespace Playhouse.Games.Boats;

/// <summary>A gull that comes down on the water at once, and leaves it with a splash when it is touched.</summary>
public sealed class GullOnWaterController : SeaGull
{
    internal ParticleEmitter _bubblesPS = null!;
    internal int _bubblesEmitCount = 10;

    private protected override float Rise => 3;

    protected override void OnEnable()
    {
        if (IsAtPlace)
            _animator.Set(_isBoatDetected, false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        _animator.Set(_isBoatDetected, true);
        FlyToWater();
    }

    public void FlyToWater() => FlyToPlace(land: () => _animator.Set(_isBoatDetected, false));

    public override void FlyOut()
    {
        if (!IsAtPlace)
            return;
        _animator.Set(_isBoatDetected, true);
        _bubblesPS.Emit(_bubblesEmitCount);
        base.FlyOut();
    }
}
