using Stage;

namespace Director.Trials;

/// <summary>Comes to its finger and draws light behind it.</summary>
internal sealed class MagicWand : Component
{
    internal int _finger;
    internal TrailRenderer _light = null!;

    protected internal override void OnWake() => Transform.Scale = Vector3.Zero;

    protected internal override void OnFrame()
    {
        if (Touches.Find(_finger) is not { } touch)
            return;
        Transform.Position = Camera.Main!.ToWorld(touch.Position);
        if (touch.Phase == TouchPhase.Began)
            Show(1, Ease.OutBack);
        else if (touch.HasEnded)
            Show(0, Ease.InBack);
        _light.Emits = !touch.HasEnded;
    }

    private void Show(float size, Ease ease)
    {
        Tweens.Kill(Transform);
        Transform.ScaleTo(size, 0.25f).Ease(ease);
    }
}
