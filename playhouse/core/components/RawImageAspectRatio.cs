namespace Playhouse.Core;

/// <summary>As high as its texture wants at the width that it is given.</summary>
public sealed class RawImageAspectRatio : RawImage
{
    protected override void OnEnable()
    {
        Rect.Resized.Add(FitHeight);
        FitHeight();
    }

    protected override void OnDisable() => Rect.Resized.Remove(FitHeight);

    private void FitHeight()
    {
        if (Texture != null && Rect.Size.X != 0)
            Rect.Size = (Rect.Size.X, Rect.Size.X * Texture.Height / Texture.Width);
    }
}
