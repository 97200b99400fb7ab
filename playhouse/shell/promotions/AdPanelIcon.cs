using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The picture of a promoted app, to be tapped.</summary>
public sealed class AdPanelIcon : Component
{
    internal ImagePropertyType imageType;
    internal AdPicture _picture = null!;

    private Action<AdContainer>? _press;
    private string? _file;

    public AdContainer? ADContainer { get; private set; }

    /// <summary>False when it could not be fetched.</summary>
    public bool HasPicture => File.Exists(_file);

    public void InitIcon(AdContainer container, Action<AdContainer> press)
    {
        (ADContainer, _press) = (container, press);
        _file = AdPictures.FileOf(container, imageType);
        _picture.Show(_file).Forget();
    }

    public void PressIcon()
    {
        if (ADContainer != null)
            _press?.Invoke(ADContainer);
    }
}
