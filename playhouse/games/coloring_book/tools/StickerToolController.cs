/*
 * Remembers the index of the sticker chosen in the strip, beginning with its start item, so that
 * taking up the tool can put that sticker on the line without waiting for the strip.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>The tool that leaves stickers.</summary>
internal sealed class StickerToolController : PaletteTool
{
    internal SelectStickerOnClick selectedSticker = null!;

    protected override void OnEnable() => ListenUntilDisabled(selectedSticker.onChangePaints, NoteChosen);

    protected override void OnStart() => selectedPaintId = selectedSticker.paintingObjectsContainer.startItem;

    protected override void TakeUp()
    {
        base.TakeUp();
        lineConfig.Color = Color.White;
        lineConfig.Texture = selectedSticker.ItemAt(selectedPaintId).Texture;
    }

    private void NoteChosen() => selectedPaintId = selectedSticker.ChosenId;
}
