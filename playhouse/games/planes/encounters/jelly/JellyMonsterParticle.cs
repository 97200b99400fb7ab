namespace Playhouse.Games.Planes;

/// <summary>What flies out with the plane.</summary>
public sealed class JellyMonsterParticle : Component
{
    /// <summary>It points up to the right.</summary>
    internal ParticleEmitter _spitting = null!;

    /// <summary>Plays them on the side to which the plane flies.</summary>
    public void SetParticle(PlaneOrientation orientation)
    {
        var place = _spitting.Transform.LocalPosition;
        if (orientation == PlaneOrientation.Right ? place.X < 0 : place.X > 0)
        {
            _spitting.Transform.LocalPosition = place with { X = -place.X };
            _spitting.Transform.LocalRotation = Quaternion.AboutZ(orientation == PlaneOrientation.Right ? 0 : 90);
        }
        _spitting.Play();
    }
}
