namespace Playhouse.Games.ColoringByTask;

/// <summary>Photographs a picture as it stands on the screen, without anything that lies over it.</summary>
internal sealed class ShareScreenShotCreator : Component, IShareScreenShotCreator
{
    private static readonly PerRun<Texture?> _screenShotTexture = new();

    /// <summary>The picture, which is photographed with everything below it and nothing else.</summary>
    internal SceneObject _picture = null!;

    /// <summary>The lower left corner of the picture's area.</summary>
    internal Transform _min = null!;

    /// <summary>The upper right corner of the photographed area.</summary>
    internal Transform _max = null!;

    private Camera _camera = null!;

    protected override void OnWake() => _camera = SceneObject.Add("Photo camera").Add(new Camera
    {
        Enabled = false,
        Layers = ObjectLayers.Mask("Photo"),
        Background = Color.White,
    });

    protected override void OnDestroy() => DestroyScreenShotTexture();

    /// <summary>Takes the photo at the end of this frame.</summary>
    public void CreateScreenShot() => StartCoroutine(TakeAfterDrawing());

    /// <summary>The last photo; one that is taken now when there is none.</summary>
    public Texture GetScreenShotTexture() => _screenShotTexture.Value ?? Take();

    /// <summary>Disposes of the photo, which all creators share.</summary>
    public void DestroyScreenShotTexture()
    {
        _screenShotTexture.Value?.Dispose();
        _screenShotTexture.Value = null;
    }

    private IEnumerator<Wait> TakeAfterDrawing()
    {
        yield return Wait.EndOfFrame;
        Take();
    }

    private Texture Take()
    {
        DestroyScreenShotTexture();
        var main = Camera.Main!;
        var size = main.ToScreen(_max.Position) - main.ToScreen(_min.Position);
        var photo = new Texture((int)MathF.Round(size.X), (int)MathF.Round(size.Y)) { Name = "ScreenShot", IsOpaque = true };
        _camera.Transform.Position = ((_min.Position + _max.Position) / 2).WithZ(main.Transform.Position.Z);
        _camera.Size = main.Size * photo.Height / main.Area.Height;
        _picture.SetLayerBelow(ObjectLayers.Find("Photo"));
        _camera.DrawInto(photo);
        return _screenShotTexture.Value = photo;
    }
}
