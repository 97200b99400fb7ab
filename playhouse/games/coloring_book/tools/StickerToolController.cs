namespace Playhouse.Games.ColoringBook;

/// <summary>The tool that leaves stickers.</summary>
internal sealed class StickerToolController : PaletteTool
{
    internal SelectStickerOnClick selectedSticker = null!;

    protected override void OnEnable() => selectedSticker.onChangePaints.Add(NoteChosen);

    protected override void OnStart() => selectedPaintId = selectedSticker.paintingObjectsContainer.startItem;

    protected override void OnDisable() => selectedSticker.onChangePaints.Remove(NoteChosen);

    protected override void TakeUp()
    {
        base.TakeUp();
        lineConfig.Color = Color.White;
        lineConfig.Texture = selectedSticker.ItemAt(selectedPaintId).Texture;
    }

    private void NoteChosen() => selectedPaintId = selectedSticker.ChosenId;
}
