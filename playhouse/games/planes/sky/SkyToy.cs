namespace Playhouse.Games.Planes;

/// <summary>Something to bump into: it moves, sounds and sparkles, and the pilot reacts.</summary>
public sealed class SkyToy : PlayingHeroAndObjectAnimationByTouchAndTrigger
{
    /// <summary>Its sounds, of which the next one is heard at each hit.</summary>
    internal SoundClip[] _sounds = [];

    /// <summary>The sparks that all toys share.</summary>
    internal ParticleEmitter? _sparks;
    internal readonly SceneEvent _onHit = new();

    private const int Sparks = 14;

    private int _next;

    protected override void PlayAnimation()
    {
        base.PlayAnimation();
        if (_sounds.Length > 0)
            _sounds[_next++ % _sounds.Length].PlayOnce();
        _sparks.Alive()?.EmitAt(Transform.Position, Sparks);
        _onHit.Raise();
    }
}
