using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>A paint: a color, and the value that it has this time.</summary>
internal sealed class PaintColorButtonValueType(Color color, IdentifiersData identifiers) : ColorValueType(color, identifiers)
{
    /// <summary>The value as it is written on the paint: a number or a letter.</summary>
    public string PaintColorButtonValue { get; set; } = "";

    public void SetPaintColorButtonValue(string value) => PaintColorButtonValue = value;
}
