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
            _animator.Set(IsBoatDetected, false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        _animator.Set(IsBoatDetected, true);
        FlyToWater();
    }

    public void FlyToWater() => FlyToPlace(land: () => _animator.Set(IsBoatDetected, false));

    public override void FlyOut()
    {
        if (!IsAtPlace)
            return;
        _animator.Set(IsBoatDetected, true);
        _bubblesPS.Emit(_bubblesEmitCount);
        base.FlyOut();
    }
}
