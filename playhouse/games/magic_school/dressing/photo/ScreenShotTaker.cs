namespace Playhouse.Games.Dressing;

/// <summary>Takes the photo and shows it. It has one picture at a time, which is kept nowhere else.</summary>
public sealed class ScreenShotTaker : Component
{
    private const int Width = 900;
    private const int Height = 780;

    /// <summary>Off: it looks only when a photo is taken.</summary>
    internal Camera _camera = null!;
    internal Image _photoImage = null!;

    private Texture? _screenShot;

    protected override void OnDestroy() => DestroyScreenshotTexture();

    public void MakeScreenShot()
    {
        DestroyScreenshotTexture();
        _screenShot = new Texture(Width, Height) { Name = "Screenshot", IsOpaque = true };
        _camera.DrawInto(_screenShot);
        _photoImage.Sprite = new Sprite(_screenShot);
    }

    public void DestroyScreenshotTexture()
    {
        _photoImage.Sprite = null;
        _screenShot?.Dispose();
        _screenShot = null;
    }
}
