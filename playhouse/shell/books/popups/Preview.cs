namespace Playhouse.Shell;

/// <summary>The picture of a book, with a text in its place until it has come.</summary>
public sealed class Preview : Component
{
    /// <summary>A server that has no picture may send a tiny one.</summary>
    private const int MinWidth = 20;

    internal Label? _loading;

    private Texture? _texture;

    private RawImage? _previewImage => Get<RawImage>();

    protected override void OnDestroy() => _texture?.Dispose();

    /// <param name="textureUrl">The name of its file on this device.</param>
    public void LoadPreview(string? url, string textureUrl, string textureVersion)
    {
        _loading?.Text = Languages.Text("loading_text");
        AssetsManager.instance.Load(url, textureUrl, textureVersion, Show, forceReload: false, ignoreStreamingPath: false, ShowError);
    }

    /// <summary>Takes its object away too.</summary>
    public void UnloadPreview()
    {
        _previewImage?.Texture = null;
        SceneObject.Destroy();
    }

    private void Show(Texture? texture)
    {
        if (texture == null || _loading.Alive() is not { } loading)
        {
            texture?.Dispose();
            return;
        }
        _texture = texture;
        loading.SceneObject.Active = false;
        if (texture.Width >= MinWidth)
            _previewImage?.Texture = texture;
    }

    private void ShowError() => _loading.Alive()?.Text = Languages.Text("error_no_internet_connection_popup_text");
}
