namespace Playhouse.Games.ColoringByTask;

/// <summary>The values that paints can have, in their order: numbers, or letters.</summary>
internal sealed class PaintColorButtonValuesData(params string[] values) : Asset
{
    internal string[] _colorValues = values;

    public string[] GetValue() => _colorValues;
}
