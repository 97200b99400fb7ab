namespace Playhouse.Games.AnimalMixing;

/// <summary>A glow and a trail behind the first finger, and a burst where it only tapped.</summary>
internal sealed class PointerParticle : Component
{
    internal ParticleEmitter followParticle = null!;
    internal ParticleEmitter pressParticle = null!;
    internal TrailLine trailRenderer = null!;

    private const float LongestTap = 0.1f;

    private float _touchTime;
    private int? _finger;

    protected override void OnFrame()
    {
        if (Touches.All is not [var touch, ..])
            return;
        Transform.Position = DragController.currentCamera!.ToWorld(touch.Position);
        // Also when a second finger becomes the first: no trail must lead from the one to the other.
        if (touch.Finger != _finger)
            Begin(touch.Finger);
        if (touch.HasEnded)
            End();
        else
            _touchTime += Clock.FrameTime;
    }

    private void Begin(int finger)
    {
        _finger = finger;
        trailRenderer.Clear();
        trailRenderer.Emits = true;
        followParticle.Play();
    }

    private void End()
    {
        if (_touchTime <= LongestTap)
            pressParticle.Play();
        trailRenderer.Emits = false;
        followParticle.Stop();
        (_finger, _touchTime) = (null, 0);
    }
}
