/*
 * Swings the pinata on a touch and counts hits to decide what comes out. PinataClick passes a
 * touch on only while the pinata counts as on the island; AddForceOnTouch has no such check, but
 * ignores touches within _timeBetweenClicks of the last one it took. Hit then reads two separate
 * counters: _counter makes a hit strong, _animCounter tells whether a toy is due or only sweets.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The pinata: each hit swings it, and from time to time a toy falls out.</summary>
public sealed class PinataController : Component
{
    internal Sound _sound = null!;
    internal PinataToyShoot _pinataToy = null!;

    /// <summary>What flies out at each hit that brings no toy.</summary>
    internal PinataToyShoot? _sweets;
    internal float _touchForce = 100;
    internal float _timeBetweenClicks = 0.3f;
    internal ParticleEmitter _squareParticle = null!;
    internal ParticleEmitter _hitParticle = null!;
    internal ParticleEmitter _superHitParticle = null!;
    internal Animator _animator = null!;
    internal readonly SceneEvent _onSuperHit = new();

    /// <summary>After so many hits comes a strong one.</summary>
    private const int StrongHit = 21;

    // Hits from one toy to the next.
    private const int HitsForToy = 11;
    private const int StrongHitsForToy = 4;

    private Body _rigidbody2D = null!;
    private int _direction = 1;
    /// <summary>
    /// Starts partway, so the 12th hit is the first strong one: it finds 21 here, after 10 to 20
    /// gave weak ones. Later strong hits come 21 apart.
    /// </summary>
    private int _counter = 10;
    /// <summary>
    /// Starts full, so the very first hit brings a toy.
    /// </summary>
    private int _animCounter = HitsForToy;
    private bool _canClick = true;
    private bool _onIsland;

    protected override void OnStart() => _rigidbody2D = Get<Body>()!;

    public void SetOnIsland() => _onIsland = true;

    public void SetNotOnIsland() => _onIsland = false;

    public void PinataClick()
    {
        if (_onIsland)
            AddForceOnTouch();
    }

    public void AddForceOnTouch()
    {
        if (!_canClick)
            return;
        _canClick = false;
        _rigidbody2D.Stop();
        // Must come before the counters rise: a reset to 0 in there becomes 1 below, which counts
        // this hit.
        Hit(_counter >= StrongHit);
        _animCounter++;
        _counter++;
        _direction = -_direction;
        Delay(() => _canClick = true, _timeBetweenClicks);
    }

    private void Hit(bool isStrong)
    {
        var force = isStrong ? 2 * _touchForce : _touchForce;
        // The push changes sides from hit to hit but keeps its upward part: (100, 100), then
        // (-100, 100), and twice that when strong.
        _rigidbody2D.AddForce((force * _direction, force));
        _animator.PlayFrom(isStrong ? "SuperHit" : "OnHit", 0);
        _squareParticle.Play();
        _hitParticle.Play();
        if (isStrong)
        {
            _superHitParticle.Play();
            _counter = 0;
            _sound.PlaySound();
            _onSuperHit.Raise();
        }
        else
        {
            _sound.PlayRandomSound();
        }
        if (_animCounter < (isStrong ? StrongHitsForToy : HitsForToy))
        {
            _sweets?.ShootAToy();
            return;
        }
        _pinataToy.ShootAToy();
        Hero.instance?.PlayAnimation(isStrong ? "Fun" : "Fun2");
        _animCounter = 0;
    }
}
