namespace Playhouse.Core;

/// <summary>
/// What a finger leaves behind: particles, perhaps a line, and a burst where it only tapped. Its heirs lead it to the finger.
/// </summary>
public abstract class FingerParticles : Component
{
    internal ParticleEmitter followParticle = null!;
    internal ParticleEmitter pressParticle = null!;
    internal TrailRenderer? trailRenderer;

    private const float LongestTap = 0.1f;

    private float _beginTime;

    protected override void OnDisable() => StopDrawing();

    /// <param name="place">Where the finger has come down in the world.</param>
    public void BeginDrawing(Vector2 place)
    {
        _beginTime = Clock.Time;
        Transform.Position = place;
        followParticle.Play();
        if (trailRenderer == null)
            return;
        trailRenderer.Clear();
        trailRenderer.Emits = true;
    }

    public void EndDrawing()
    {
        if (Clock.Time - _beginTime <= LongestTap)
            PressParticles();
        StopDrawing();
    }

    public virtual void StopDrawing()
    {
        followParticle.Stop();
        if (trailRenderer != null)
            trailRenderer.Emits = false;
    }

    public void PressParticles() => pressParticle.Play();
}
