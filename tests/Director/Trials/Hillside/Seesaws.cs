using Stage;

namespace Director.Trials.Hillside;

/// <summary>Goes down on the side where it is tapped.</summary>
internal sealed class Seesaws : Component, IPointerDown
{
    internal float _push = 0.5f;
    internal SoundClip _sound = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        Get<Body>()!.AddTorqueImpulse(pointer.PointAt().X < Transform.Position.X ? _push : -_push);
        _sound.PlayOnce();
    }
}
