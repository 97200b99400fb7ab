using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Stands in the air on its own until the plane comes in. Then nothing holds it any more.</summary>
internal sealed class Castle : HeroTriggerDetector
{
    /// <summary>The plane flies through them, or it would push them out of the pond.</summary>
    internal Body[] _blocks = [];

    /// <summary>They fly along with it.</summary>
    internal Body[] _flags = [];
    internal Animator _king = null!;
    internal SoundClip _falls = null!;

    private const float Weight = 2.2f;

    private static readonly NameId Bathes = "bathes";

    /// <summary>Up, in units a second, so that it is seen to fall.</summary>
    private static readonly Vector2 _hop = (2, 6);

    /// <summary>To the middle of the pond, as a share of the way there, a second.</summary>
    private const float Inwards = 0.7f;

    private bool _isStanding;

    protected override void OnEnable()
    {
        _isStanding = true;
        foreach (var block in _blocks)
        {
            block.GravityFactor = 0;
            if (PlaneData.instance?.currentPlaneHitTrigger is { } plane)
                block.Get<Collider>()!.Ignore(plane.hitTriggerCollider);
        }
        foreach (var flag in _flags)
            flag.GravityFactor = 0;
    }

    protected override void ProcessTriggerEnterEvent()
    {
        if (!_isStanding)
            return;
        _isStanding = false;
        foreach (var block in _blocks)
        {
            block.GravityFactor = Weight;
            block.Velocity = (-Inwards * block.Transform.LocalPosition.X, Chance.Range(_hop.X, _hop.Y));
            block.AngularVelocity = Chance.Range(-200f, 200);
        }
        foreach (var flag in _flags)
            flag.GravityFactor = 1;
        _king.Set(Bathes);
        _falls.PlayOnce();
        PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
    }
}
