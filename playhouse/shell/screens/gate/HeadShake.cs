namespace Playhouse.Shell;

/// <summary>Lets part of the interface say "not now": it goes from side to side.</summary>
internal sealed class HeadShake : Component
{
    private Tween? _shake;

    public void Play()
    {
        // The next one begins from its own place again.
        _shake?.Finish();
        _shake = Transform.Punch((SceneObject.Rect.Shape.Width * 0.2f, 0, 0), 0.9f, swings: 6).InRealTime();
        Content.Sound("not-yet").PlayOnce();
    }
}
