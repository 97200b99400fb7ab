namespace Playhouse.Games.MagicSchool;

/// <summary>Whenever it is switched on, the emitter beside it bursts out of one point into a line of lights, each with a tail.</summary>
internal sealed class OpensIntoShape : Component
{
    private const int Tail = 3;

    /// <summary>The places of the lights, in units.</summary>
    internal Vector2[] _shape = [];

    internal float _seconds = 0.6f;

    protected override void OnEnable()
    {
        var emitter = Get<ParticleEmitter>()!;
        Tweens.Kill(Transform);
        Transform.Scale = Vector3.One;
        foreach (var place in _shape)
            for (var i = Tail; i >= 0; i--)
            {
                emitter.EmitAt(Transform.ToWorld(place * (1 - 0.07f * i)), 1);
                emitter.Particles[^1].Size *= 1 - 0.22f * i;
            }
        // Its particles grow with it.
        Transform.Scale = new Vector3(0.05f, 0.05f, 1);
        Transform.ScaleTo(Vector3.One, _seconds).Ease(Ease.OutCubic);
    }
}
