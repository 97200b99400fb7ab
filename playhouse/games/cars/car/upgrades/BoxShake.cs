namespace Playhouse.Games.Cars;

/// <summary>A box that spills its toys as the car falls.</summary>
public sealed class BoxShake : Component
{
    internal ParticleEmitter particles = null!;
    internal float fallOverTime;
    internal Animator anim = null!;

    private const float Falls = -1;
    private const float Most = 20;

    private Body? _rigidBody2D;
    private bool _canPlay;

    protected override void OnEnable()
    {
        ScenesManager.OnGarageLoaded += Rest;
        if (!Scenes.Active.Name.Contains(ConstantsCars.CityScene))
        {
            Rest();
            return;
        }
        particles.Rate = 0;
        particles.SceneObject.Active = true;
        _canPlay = anim.Enabled = true;
        _rigidBody2D = CarWheel.instance?.rb2d;
    }

    protected override void OnFrame()
    {
        if (!_canPlay || _rigidBody2D.Alive() is not { } car)
            return;
        fallOverTime = car.Velocity.Y > Falls ? 0 : Calc.Clamp(-0.5f * car.Velocity.Y, 0, Most);
        particles.Rate = fallOverTime;
    }

    protected override void OnDisable() => ScenesManager.OnGarageLoaded -= Rest;

    private void Rest() => _canPlay = anim.Enabled = particles.SceneObject.Active = false;
}
