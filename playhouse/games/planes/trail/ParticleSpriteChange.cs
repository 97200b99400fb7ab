using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A bag whose things fly behind the plane that has touched it.</summary>
public sealed class ParticleSpriteChange : Component, ITriggerEnter
{
    internal Sprite[] sprites = [];

    /// <summary>A tiny sound, as it is heard ten times in a row.</summary>
    internal SoundClip sound = null!;

    private Collider _collider = null!;

    protected override void OnWake() => _collider = Get<Collider>()!;

    /// <summary>Fills the bag again.</summary>
    protected override void OnEnable() => _collider.Enabled = true;

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlane())
            return;
        Signals.Get<TrailParticleChangeSignal>().Dispatch(sprites, sound);
        _collider.Enabled = false;
    }
}
