using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The picture of a promoted app, to be tapped.</summary>
public sealed class AdPanelIcon : Component
{
    internal ImagePropertyType imageType;
    internal RawImage _picture = null!;

    private Action<AdContainer>? _press;
    private Texture? _texture;

    public AdContainer? ADContainer { get; private set; }

    public bool HasPicture => _texture != null;

    protected override void OnDestroy() => _texture?.Dispose();

    public void InitIcon(AdContainer container, Action<AdContainer> press)
    {
        (ADContainer, _press) = (container, press);
        _picture.Texture = _texture = container.LoadPicture(imageType);
    }

    public void PressIcon()
    {
        if (ADContainer != null)
            _press?.Invoke(ADContainer);
    }
}
