namespace Playhouse.Games.ColoringBook;

/// <summary>The strip of stickers.</summary>
internal sealed class SelectStickerOnClick : PaintsTool<ChangeStickerOnClick>
{
    /// <summary>Raised with the finger that has drawn the chosen sticker out of the strip.</summary>
    internal readonly SceneEvent<PointerEvent> _pulledOut = new();

    public void ShowCurrentObject(int stickerId) => Choose(stickerId);
}
