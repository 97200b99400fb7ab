namespace Playhouse.Games.Shapes;

/// <summary>Seam. The shapes and holes that come together.</summary>
public sealed class Step
{
    public int Id { get; internal set; } = int.MinValue;
    public bool IsFinal { get; internal set; }
    public int Count => 0;
    public ShapeEntity this[int index] => throw new NotSupportedException($"{index}");
}
