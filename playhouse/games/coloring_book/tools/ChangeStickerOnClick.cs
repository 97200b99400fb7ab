namespace Playhouse.Games.ColoringBook;

/// <summary>A sticker to leave on the page.</summary>
internal sealed class ChangeStickerOnClick : PaletteItem
{
    internal Sprite Texture = null!;
    internal SelectStickerOnClick SelectStickerOnClick = null!;

    protected override void Choose() => SelectStickerOnClick.ShowCurrentObject(Id);

    /// <summary>Lets the finger carry the sticker on, while the strip stays where it is.</summary>
    protected override void PullOut(PointerEvent pointer)
    {
        parentForSelect.SelectInPlace(SceneObject.Rect);
        SelectStickerOnClick._pulledOut.Raise(pointer);
    }

    protected override void SetLine()
    {
        LineConfig.Color = Color.White;
        LineConfig.Texture = Texture;
        LineConfig.Brush.ReadAhead(Texture);
    }
}
