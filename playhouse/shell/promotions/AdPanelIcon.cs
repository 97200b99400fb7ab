using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The picture of a promoted app, to be tapped.</summary>
public sealed class AdPanelIcon : Component
{
    internal ImagePropertyType imageType;
    internal RawImage _picture = null!;

    private Action<AdContainer>? _press;
    private string? _file;
    private Texture? _texture;

    public AdContainer? ADContainer { get; private set; }

    /// <summary>False when it could not be fetched.</summary>
    public bool HasPicture => File.Exists(_file);

    protected override void OnDestroy() => _texture?.Dispose();

    public void InitIcon(AdContainer container, Action<AdContainer> press)
    {
        (ADContainer, _press) = (container, press);
        _file = AdPictures.FileOf(container, imageType);
        LoadPicture().Forget();
    }

    public void PressIcon()
    {
        if (ADContainer != null)
            _press?.Invoke(ADContainer);
    }

    private async Task LoadPicture()
    {
        var texture = await LoadTextureFromCache.GetTextureByWorker(_file);
        if (this.Alive() == null)
            texture?.Dispose();
        else
            _picture.Texture = _texture = texture;
    }
}
