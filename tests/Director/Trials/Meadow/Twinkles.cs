using Stage;

namespace Director.Trials;

/// <summary>Little stars for a finger that found nothing else.</summary>
internal sealed class Twinkles : Component, IPointerDown
{
    internal ParticleEmitter _stars = null!;
    internal SoundClip? _sound;

    public void OnPointerDown(PointerEvent pointer)
    {
        _stars.EmitAt(pointer.PointAt(), 7);
        _sound?.PlayOnce(0.5f);
    }
}
