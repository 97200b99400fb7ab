namespace Playhouse.Core;

/// <summary>As high as its texture wants at the width that it is given.</summary>
public sealed class RawImageAspectRatio : RawImage
{
    protected override void OnEnable()
    {
        ListenUntilDisabled(Rect.Resized, FitHeight);
        FitHeight();
    }

    private void FitHeight()
    {
        if (Texture != null && Rect.Size.X != 0)
            Rect.Size = (Rect.Size.X, Rect.Size.X * Texture.Height / Texture.Width);
    }
}
