namespace Playhouse.Core;

/// <summary>Leaves a trail of particles behind the first finger, and a burst where it only tapped.</summary>
public sealed class PointerParticle : FingerParticles
{
    internal Camera targetCamera = null!;

    private const float Lag = 0.3f;

    private Vector2 _from;
    private Vector2 _finger;
    private Tween? _way;

    protected override void OnFrame()
    {
        if (Touches.All is not [var touch, ..])
            return;
        _finger = targetCamera.ToWorld(touch.Position);
        if (touch.Phase == TouchPhase.Began)
            BeginDrawing(_finger);
        else if (touch.HasEnded)
            EndDrawing();
        MoveToFinger();
    }

    /// <summary>Sets out anew in each frame, always with the same tween.</summary>
    private void MoveToFinger()
    {
        _from = Transform.Position;
        _way ??= Tweens.To(this, static _ => 0, static (p, share) => p.Transform.Position = Calc.Lerp(p._from, p._finger, share), 1, Lag);
        _way.Restart();
    }
}
