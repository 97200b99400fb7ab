using Stage;

namespace Director.Trials;

/// <summary>Answers a touch on its collider or, without one, on its picture.</summary>
internal sealed class Tickled : Component, IPointerDown
{
    internal SoundClip _sound = null!;
    internal Action? _answer;

    private Tween? _swing;

    protected internal override void OnWake()
    {
        if (Get<Collider>() == null && Get<InterfaceElement>() == null)
            SceneObject.Add(new BoxCollider { IsTrigger = true });
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _sound.PlayOnce(0.5f);
        if (_answer != null)
        {
            _answer();
            return;
        }
        // The next one begins from its own size again.
        _swing?.Finish();
        _swing = Transform.PunchScale(Vector3.Scale(Transform.Scale, (0.12f, -0.12f)), 0.7f, swings: 5);
    }
}
