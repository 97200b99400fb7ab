using Stage;

namespace Director.Trials;

/// <summary>Bubbles that a finger can pop.</summary>
internal sealed class SoapBubbles : Component
{
    internal ParticleEmitter _bubbles = null!;
    internal ParticleEmitter _splash = null!;
    internal SoundClip? _pop;

    /// <summary>False when there is no bubble at this place.</summary>
    public bool Pop(Vector3 at)
    {
        foreach (ref var bubble in _bubbles.Particles)
        {
            if (Vector3.Distance(bubble.Position, at) > 0.6f)
                continue;
            bubble.Age = bubble.Life;
            _splash.EmitAt(bubble.Position, 14);
            _pop?.PlayOnce();
            return true;
        }
        return false;
    }
}
