namespace Playhouse.Games.ColoringBook;

/// <summary>Shows the stickers of a painting on the image of its object, which lies over the lines of the icon.</summary>
internal sealed class IconStickers : Component
{
    internal PageConfig _page = null!;

    private Texture? _stickers;

    protected override void OnStart() => Show().Forget();

    protected override void OnDestroy() => _stickers?.Dispose();

    private async Task Show()
    {
        var stickers = await Paintings.ReadIconStickers(_page);
        if (IsGone)
            stickers?.Dispose();
        else if (stickers != null)
        {
            var image = Get<Image>()!;
            image.Sprite = new Sprite(_stickers = stickers);
            image.Enabled = true;
        }
    }
}
