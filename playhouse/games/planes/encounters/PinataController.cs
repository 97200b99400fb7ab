namespace Playhouse.Games.Planes;

/// <summary>The pinata in the sky. Each hit swings it to the other side, and some are strong.</summary>
public sealed class PinataController : Component
{
    internal PlanesSound _sound = null!;
    internal float _touchForce = 260;

    /// <summary>In seconds.</summary>
    internal float _timeBetweenClicks = 0.3f;
    internal ParticleEmitter _squareParticle = null!;
    internal ParticleEmitter _hitParticle = null!;
    internal ParticleEmitter _superHitParticle = null!;
    internal Animator _animator = null!;

    private const int HitsForStrongOne = 20;

    private static readonly NameId OnHit = "OnHit";
    private static readonly NameId SuperHit = "SuperHit";

    private Body _rigidbody2D = null!;
    private Vector3 _place;
    private int _direction = 1;

    /// <summary>Hits since the last strong one. The first of those comes early.</summary>
    private int _counter = HitsForStrongOne / 2;
    private bool _canClick = true;

    protected override void OnWake()
    {
        _rigidbody2D = Get<Body>()!;
        _place = Transform.LocalPosition;
    }

    /// <summary>Hangs still in its place again.</summary>
    protected override void OnEnable()
    {
        _canClick = true;
        (Transform.LocalPosition, Transform.LocalRotation) = (_place, Quaternion.Identity);
        _rigidbody2D.Stop();
    }

    protected override void OnDisable() => CancelDelays(AllowClick);

    public void PinataClick() => AddForceOnTouch();

    public void AddForceOnTouch()
    {
        if (!_canClick)
            return;
        _canClick = false;
        _rigidbody2D.Stop();
        if (_counter > HitsForStrongOne)
            HitStrongly();
        else
            Hit();
        _counter++;
        _direction = -_direction;
        Delay(AllowClick, _timeBetweenClicks);
    }

    /// <summary>The next hit is a strong one, as that of a plane.</summary>
    public void GatherStrength() => _counter = HitsForStrongOne + 1;

    private void Hit()
    {
        Push(_touchForce, OnHit);
        _sound.PlayRandomSound();
    }

    private void HitStrongly()
    {
        Push(2 * _touchForce, SuperHit);
        _superHitParticle.Play();
        _sound.PlaySound();
        _counter = 0;
    }

    private void Push(float force, NameId state)
    {
        _rigidbody2D.AddForce((force * _direction, force));
        _animator.PlayFrom(state, 0);
        _squareParticle.Play();
        _hitParticle.Play();
    }

    private void AllowClick() => _canClick = true;
}
