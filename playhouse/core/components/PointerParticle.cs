/*
 * Each frame with a touch turns the first finger's place into world coordinates, starts or stops
 * the particles by the touch's phase, then restarts a short tween that draws this object there.
 */
namespace Playhouse.Core;

/// <summary>Leaves a trail of particles behind the first finger, and a burst where it only tapped.</summary>
public sealed class PointerParticle : Component
{
    internal Camera targetCamera = null!;
    internal ParticleEmitter followParticle = null!;
    internal ParticleEmitter pressParticle = null!;

    private const float LongestTap = 0.1f;
    private const float Lag = 0.3f;

    private float _timeUpMouse;
    private Vector2 _from;
    private Vector2 _finger;
    private Tween? _way;

    protected override void OnFrame()
    {
        if (Touches.All is not [var touch, ..])
            return;
        _finger = targetCamera.ToWorld(touch.Position);
        if (touch.Phase == TouchPhase.Began)
        {
            // Jumps there before the particles start, so that the trail doesn't begin where the
            // last touch left the object.
            Transform.Position = _finger;
            followParticle.Play();
        }
        else if (touch.HasEnded)
        {
            Release();
        }
        _timeUpMouse += Clock.FrameTime;
        MoveToFinger();
    }

    protected override void OnDisable()
    {
        followParticle.Stop();
        _timeUpMouse = 0;
    }

    private void Release()
    {
        // Must be compared before the reset below, or each release would count as a tap.
        if (_timeUpMouse <= LongestTap)
            pressParticle.Play();
        followParticle.Stop();
        _timeUpMouse = 0;
    }

    /// <summary>Sets out anew in each frame, always with the same tween.</summary>
    private void MoveToFinger()
    {
        _from = Transform.Position;
        // The setter reads both fields at each step, so one tween serves all targets: share 0.5 is
        // halfway from _from to _finger.
        _way ??= Tweens.To(this, static _ => 0, static (p, share) => p.Transform.Position = Calc.Lerp(p._from, p._finger, share), 1, Lag);
        _way.Restart();
    }
}
