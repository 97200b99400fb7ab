using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>A motor that smokes above the water and bubbles below it.</summary>
public sealed class MotorShipParticles : Component
{
    internal ParticleEmitter _surfaceParticles = null!;
    internal ParticleEmitter _underwaterParticles = null!;

    /// <summary>Its height tells which of the two come out.</summary>
    internal Transform _particleChangePosition = null!;

    private WaterSurface? _water;
    private bool _isUnderWater;
    private bool _canSpread;

    protected override void OnWake()
    {
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, Initialize);
        ListenUntilDestroyed(SceneTransition.OnSceneLoadStart, DisableSpread);
        DisableSpread();
    }

    protected override void OnFrame()
    {
        if (!_canSpread)
            return;
        var place = _particleChangePosition.Position;
        var isUnderWater = _water.Alive()?.HeightAt(place.X) > place.Y;
        if (isUnderWater != _isUnderWater)
            SwapParticles(isUnderWater);
    }

    public void Initialize()
    {
        _water = BoatFloat.instance?.water;
        SwapParticles(false);
        _canSpread = true;
    }

    /// <summary>Neither come out, until the boat is at sea again.</summary>
    public void DisableSpread() => _canSpread = _surfaceParticles.Emits = _underwaterParticles.Emits = false;

    /// <summary>Lets out so many more at once.</summary>
    public void Puff(int count) => (_isUnderWater ? _underwaterParticles : _surfaceParticles).Emit(count);

    public void SwapParticles(bool isUnderWater)
    {
        _isUnderWater = isUnderWater;
        (_surfaceParticles.Emits, _underwaterParticles.Emits) = (!isUnderWater, isUnderWater);
    }
}
