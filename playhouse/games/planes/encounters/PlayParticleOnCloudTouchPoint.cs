/*
 * Turns touches on this object into three events and a burst of rain. While enabled it hears
 * gestures made elsewhere too, so each handler first compares the picked object with its own. Only
 * the start of a touch moves and restarts the drops; staying and lifting just raise their events.
 */
namespace Playhouse.Games.Planes;

/// <summary>A cloud from which it rains above each finger that touches it.</summary>
public sealed class PlayParticleOnCloudTouchPoint : Component
{
    internal readonly SceneEvent onTouchStart = new();

    /// <summary>Every frame while a finger stays.</summary>
    internal readonly SceneEvent onTouchDown = new();
    internal readonly SceneEvent onTouchUp = new();
    internal ParticleEmitter _cloudDropsParticle = null!;

    protected override void OnEnable()
    {
        Gestures.TouchStart.Add(PlayParticleOnTouchPoint);
        Gestures.TouchDown.Add(Stay);
        Gestures.TouchUp.Add(End);
    }

    protected override void OnDisable()
    {
        Gestures.TouchStart.Remove(PlayParticleOnTouchPoint);
        Gestures.TouchDown.Remove(Stay);
        Gestures.TouchUp.Remove(End);
    }

    public void PlayParticleOnTouchPoint(Gesture gesture)
    {
        if (gesture.Picked != SceneObject)
            return;
        onTouchStart.Raise();
        var drops = _cloudDropsParticle.Transform;
        // Only X follows the finger. With the emitter at height 4, a touch at (3, -2) puts it at
        // (3, 4, 0).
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
