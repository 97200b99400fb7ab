using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A button that shrinks or is covered while it is held.</summary>
public sealed class CustomButton : PressedButton
{
    /// <summary>Whether the button shrinks while it is held.</summary>
    internal bool scale;
    internal float scaleFactor = 0.9f;

    /// <summary>Covers the button while it is held.</summary>
    internal UiGroup? pressed;

    protected override void OnEnable() => Uncover();

    protected override void OnDisable()
    {
        TweenUI.Stop(this);
        if (scale)
            Transform.Scale = Vector3.One;
    }

    protected override void Press()
    {
        ScaleTo(scaleFactor, pressTime);
        if (pressed is not { } cover)
            return;
        cover.SceneObject.Active = true;
        TweenUI.Value(pressTime).OnUpdate(alpha => cover.Alpha = alpha).Start(this);
    }

    protected override void Release()
    {
        TweenUI.Stop(this);
        ScaleTo(1, releaseTime);
        Uncover();
    }

    private void ScaleTo(float size, float seconds)
    {
        if (scale)
            TweenUI.Scale(this, seconds).To(size, size).Start();
    }

    private void Uncover()
    {
        pressed?.Alpha = 0;
        pressed?.SceneObject.Active = false;
    }
}
