using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A cake that splashes as the car drives through it, and of which the driver gets his share.</summary>
public sealed class CakeSplash : Component, ITriggerEnter
{
    internal ParticleEmitter splashRight = null!;
    internal ParticleEmitter splashLeft = null!;
    internal SoundClip? cakeSound;
    internal float splashVol = 0.8f;
    internal bool canPlayAnimation = true;

    /// <summary>The state in which it wobbles.</summary>
    internal string cake = "Tort";

    private const float MealSeconds = 3;

    // The share of the meal at which he goes on, when he is still eating.
    private const float StillEating = 0.2f;
    private const float Stands = 0.01f;

    private Animator? _cakeAnimator;
    private Tween? _delay;
    private bool _isAnimationEnded = true;

    protected override void OnWake() => _cakeAnimator = Get<Animator>();

    protected override void OnStart() => Rest();

    protected override void OnDisable()
    {
        _delay?.Kill();
        _isAnimationEnded = true;
        Rest();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Hero)
            Feed();
        else if (other.Get<CarWheel>() is { } car)
            Splash(car.rb2d.Velocity.X);
    }

    private void Feed()
    {
        HeroAnimation.instance?.PlayCakeAnim(_isAnimationEnded ? 0 : StillEating);
        _isAnimationEnded = false;
        _delay?.Kill();
        _delay = Tweens.Call(MealSeconds, () => _isAnimationEnded = true).InRealTime().BoundTo(this);
    }

    private void Splash(float speed)
    {
        if (speed < -Stands)
            splashLeft.Play();
        else if (speed > Stands)
            splashRight.Play();
        if (canPlayAnimation && _cakeAnimator is { } animator)
        {
            animator.Enabled = true;
            animator.PlayFrom(cake, 0, layer: 0);
        }
        SoundsPlayer.instance?.PlaySoundOneShot(cakeSound, splashVol);
    }

    private void Rest()
    {
        if (canPlayAnimation)
            _cakeAnimator?.Enabled = false;
    }
}
