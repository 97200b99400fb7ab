using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>A dense swarm that scatters when the plane flies through it, once until it is switched on again.</summary>
public sealed class BirdsCloudController : Component, ITriggerEnter
{
    internal ParticleEmitter particle = null!;
    internal Animator[] _birdsAnimator = [];

    /// <summary>Its first clip is the crossing, its second one the birds' fright.</summary>
    internal Sound _sound = null!;

    // Triggers: of the birds, and of the swarm by the side from which the plane came.
    internal const string Shocked = "Shocked";
    internal const string HitLeft = "HitLeft";
    internal const string HitRight = "HitRight";
    internal const string HitDefault = "HitDefault";

    private const int Crossing = 0;
    private const int Fright = 1;

    /// <summary>The greatest speed of the particles along each axis.</summary>
    private const float MaxVelocity = 3;

    private Collider _col = null!;
    private Animator _animator = null!;

    protected override void OnWake()
    {
        _col = Get<Collider>()!;
        _animator = Get<Animator>()!;
    }

    protected override void OnEnable() => _col.Enabled = true;

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlane())
            return;
        _col.Enabled = false;
        foreach (var bird in _birdsAnimator)
            bird.Set(Shocked);
        _sound.PlaySoundClip(Fright);
        _sound.PlaySoundClip(Crossing);
        var velocity = PlaneData.instance?.currentPlaneHitTrigger?.hitTriggerRigidbody2D.Velocity ?? Vector2.Zero;
        _animator.Set(HitBy(velocity));
        particle.Velocity =
            (Calc.Clamp(velocity.X, -MaxVelocity, MaxVelocity), Calc.Clamp(velocity.Y, -MaxVelocity, MaxVelocity));
        particle.Play();
    }

    private static string HitBy(Vector2 velocity)
    {
        if (MathF.Abs(velocity.X) <= MathF.Abs(velocity.Y))
            return HitDefault;
        return velocity.X > 0 ? HitLeft : HitRight;
    }
}
