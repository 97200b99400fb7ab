namespace Playhouse.Games.MagicSchool;

/// <summary>Whenever it is switched on, the emitter beside it bursts out of one point into a line of lights.</summary>
internal sealed class ShapeBurst : Component
{
    /// <summary>The places of the lights, in units.</summary>
    internal Vector2[] _shape = [];

    /// <summary>How many smaller ones follow each of them.</summary>
    internal int _tail;

    internal float _seconds = 0.6f;

    protected override void OnEnable()
    {
        var emitter = Get<ParticleEmitter>()!;
        Tweens.Kill(Transform);
        Transform.Scale = Vector3.One;
        foreach (var place in _shape)
            for (var i = _tail; i >= 0; i--)
            {
                emitter.EmitAt(Transform.ToWorld(place * (1 - 0.08f * i)), 1);
                emitter.Particles[^1].Size *= 1 - 0.3f * i;
            }
        // Its particles grow with it.
        Transform.Scale = new Vector3(0.05f, 0.05f, 1);
        Transform.ScaleTo(Vector3.One, _seconds).Ease(Ease.OutCubic);
    }
}
