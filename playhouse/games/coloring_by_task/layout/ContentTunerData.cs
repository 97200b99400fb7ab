namespace Playhouse.Games.ColoringByTask;

/// <summary>Sizes of a row, one for each shape of screen.</summary>
internal sealed class ContentTunerData(params IReadOnlyList<ContentTunerDataItem> items) : Asset
{
    /// <summary>The entry for this screen; null when there is none.</summary>
    public ContentTunerDataItem? GetCurrentContentTunerDataItem() =>
        items.FirstOrDefault(static item => item.ScreenType == ScreenRatio.Instance?.Type);
}
