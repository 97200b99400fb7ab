using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Throws the car up once, and again when its own bounce is over.</summary>
public abstract class Bouncer : Component
{
    internal bool isRebindAnimation = true;

    /// <summary>A bool of its animator that is true while it bounces; none when empty.</summary>
    internal string parametr = "";

    private Animator? _animator;
    private Collider? _boxCollider2D;

    protected override void OnWake() => (_animator, _boxCollider2D) = (Get<Animator>(), Get<Collider>());

    // Its road may have been switched off in mid-bounce.
    protected override void OnEnable() => SwitchOnCollider();

    /// <summary>Called by the clip of its bounce.</summary>
    public void ResetParametr() => SetParametr(false);

    /// <inheritdoc cref="ResetParametr"/>
    public void SwitchOnCollider() => _boxCollider2D?.Enabled = true;

    private protected static void StopFall(CarWheel car) => car.rb2d.Velocity = car.rb2d.Velocity with { Y = 0 };

    private protected void Bounce()
    {
        if (isRebindAnimation)
            _animator?.Reset();
        _boxCollider2D?.Enabled = false;
        Get<Sound>()?.PlaySound();
        SetParametr(true);
    }

    private void SetParametr(bool isOn)
    {
        if (parametr != "")
            _animator?.Set(parametr, isOn);
    }
}
