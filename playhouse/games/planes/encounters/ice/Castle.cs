using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Stands in the air on its own until the plane comes in. Then nothing holds it any more.</summary>
internal sealed class Castle : HeroTriggerDetector
{
    /// <summary>The plane flies through them, or it would push them out of the pond.</summary>
    internal Body[] _blocks = [];

    /// <summary>The plane pushes them along.</summary>
    internal Body[] _flags = [];
    internal Animator _king = null!;
    internal SoundClip _falls = null!;

    private const float Weight = 2.2f;

    private static readonly NameId Bathes = "bathes";

    // A block first hops up, so that it is seen to fall: the least and the greatest speed, in units a second.
    private const float LowHop = 2;
    private const float HighHop = 6;

    /// <summary>The fastest that a block turns, in degrees a second.</summary>
    private const float Spin = 200;

    /// <summary>How fast a block flies to the middle of the pond, as a share of the way there, a second.</summary>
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
            block.Velocity = (-Inwards * block.Transform.LocalPosition.X, Chance.Range(LowHop, HighHop));
            block.AngularVelocity = Chance.Range(-Spin, Spin);
        }
        foreach (var flag in _flags)
            flag.GravityFactor = 1;
        _king.Set(Bathes);
        _falls.PlayOnce();
        PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
    }
}
