namespace Playhouse.Games.ColoringBook;

/// <summary>A sticker to leave on the page.</summary>
internal sealed class ChangeStickerOnClick : PaletteItem
{
    internal Sprite Texture = null!;
    internal SelectStickerOnClick SelectStickerOnClick = null!;

    protected override void Choose() => SelectStickerOnClick.ShowCurrentObject(Id);

    protected override void SetLine()
    {
        LineConfig.Color = Color.White;
        LineConfig.Texture = Texture;
        LineConfig.Brush.ReadAhead(Texture);
    }
}
