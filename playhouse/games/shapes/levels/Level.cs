namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class Level
{
    public int Id { get; internal set; } = int.MinValue;
    public LevelType Type { get; internal set; } = LevelType.Colors;
    public Step? this[int stepId] => null;
    public bool ContainsKey(int stepId) => this[stepId] != null;
}
