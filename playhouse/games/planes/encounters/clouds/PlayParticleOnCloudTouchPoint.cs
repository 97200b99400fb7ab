/*
 * Rains where a finger starts to touch this object, and passes the start, stay and end of that
 * touch on as events. The listeners are added at each enabling and last until disabling, so no
 * removal is written out.
 */
namespace Playhouse.Games.Planes;

/// <summary>A cloud from which it rains above each finger that touches it.</summary>
public sealed class PlayParticleOnCloudTouchPoint : Component
{
    internal readonly SceneEvent onTouchStart = new();

    /// <summary>Raised in every frame while a finger stays.</summary>
    internal readonly SceneEvent onTouchDown = new();
    internal readonly SceneEvent onTouchUp = new();
    internal ParticleEmitter _cloudDropsParticle = null!;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Gestures.TouchStart, PlayParticleOnTouchPoint);
        ListenUntilDisabled(Gestures.TouchDown, Stay);
        ListenUntilDisabled(Gestures.TouchUp, End);
    }

    public void PlayParticleOnTouchPoint(Gesture gesture)
    {
        // Touches on other objects arrive here as well, and must not make this cloud rain.
        if (gesture.Picked != SceneObject)
            return;
        onTouchStart.Raise();
        var drops = _cloudDropsParticle.Transform;
        drops.Position = new(gesture.PointAt().X, drops.Position.Y, 0);
        _cloudDropsParticle.Stop();
        _cloudDropsParticle.Play();
    }

    private void Stay(Gesture gesture)
    {
        if (gesture.Picked == SceneObject)
            onTouchDown.Raise();
    }

    private void End(Gesture gesture)
    {
        if (gesture.Picked == SceneObject)
            onTouchUp.Raise();
    }
}
