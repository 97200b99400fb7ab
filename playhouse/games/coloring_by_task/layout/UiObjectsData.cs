namespace Playhouse.Games.ColoringByTask;

/// <summary>Places of a picture and its paints, one for each shape of screen.</summary>
internal sealed class UiObjectsData(params IReadOnlyList<UIObjectPositionData> positions) : Asset
{
    /// <summary>The entry for such a screen; null when there is none.</summary>
    public UIObjectPositionData? GetUIObjectPositionData(RatioType ratioType) =>
        positions.FirstOrDefault(position => position.RatioType == ratioType);
}
