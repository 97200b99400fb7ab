namespace Playhouse.Games.ColoringBook;

/// <summary>The strip of stickers.</summary>
internal sealed class SelectStickerOnClick : PaintsTool<ChangeStickerOnClick>
{
    public void ShowCurrentObject(int stickerId) => Choose(stickerId);
}
