using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Stars and a trail behind the finger, and a burst where it only tapped.</summary>
public sealed class PointerParticles : Component
{
    internal ParticleEmitter _followParticle = null!;
    internal ParticleEmitter _pressParticle = null!;
    internal TrailLine _trailRenderer = null!;
    internal ScreenToWorldPointTransferer _transferer = null!;

    public void BeginDrawing(Gesture gesture) { }

    public void EndDrawing() { }

    public void StopDrawing() { }

    public void PressParticles() => _pressParticle.Play();

    public void StopMovingRoutine() { }
}
