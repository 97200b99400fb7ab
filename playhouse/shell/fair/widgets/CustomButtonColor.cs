using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A button whose pictures and texts have other colors while it is held.</summary>
public sealed partial class CustomButtonColor : PressedButton
{
    /// <summary>The first one may have another sprite too.</summary>
    internal ButtonImage[] images = [];

    protected override void OnEnable() => SetImagesLerp(0);

    // A button that goes away under the finger doesn't hear that it is let go.
    protected override void OnDisable() => Release();

    /// <param name="f">From 0, let go, to 1, held.</param>
    public void SetImagesLerp(float f)
    {
        foreach (var part in images)
            part.SetColorLerp(f);
    }

    protected override void Press()
    {
        TweenUI.Value(pressTime).OnUpdate(SetImagesLerp).Start(this);
        if (images is [{ pressedSprite: { } sprite } first, ..])
            first.image?.Sprite = sprite;
    }

    protected override void Release()
    {
        TweenUI.Stop(this);
        SetImagesLerp(0);
        if (images is [{ pressedSprite: not null } first, ..])
            first.image?.Sprite = first.normalSprite;
    }
}
