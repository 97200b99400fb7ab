using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A box that rattles in races and spills its toys as the car falls.</summary>
public sealed class BoxShake : Component
{
    internal ParticleEmitter particles = null!;

    /// <summary>How many toys fly out in a second.</summary>
    internal float fallOverTime;
    internal Animator anim = null!;

    private const float Falls = -1;
    private const float Most = 20;

    /// <summary>Fewer toys fall without a sound.</summary>
    private const float Heard = 4;

    private Body? _rigidBody2D;
    private bool _canPlay;
    private bool _wasHeard;

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnGarageLoaded, Rest);
        Rest();
        if (ScenesManager.instance is not { IsTrack: true })
            return;
        // The car shows the toys, as all its particles, once the race begins.
        particles.Rate = 0;
        _canPlay = anim.Enabled = true;
        _rigidBody2D = CarWheel.instance?.rb2d;
    }

    protected override void OnFrame()
    {
        if (!_canPlay || _rigidBody2D.Alive() is not { } car)
            return;
        particles.Rate = fallOverTime = car.Velocity.Y > Falls ? 0 : Calc.Clamp(-0.5f * car.Velocity.Y, 0, Most);
        if (fallOverTime >= Heard && !_wasHeard)
            Get<Sound>()?.PlaySoundClip(0);
        _wasHeard = fallOverTime > 0 && (_wasHeard || fallOverTime >= Heard);
    }

    private void Rest()
    {
        _canPlay = particles.SceneObject.Active = false;
        anim.SwitchOff();
    }
}
