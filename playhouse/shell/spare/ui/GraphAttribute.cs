namespace Playhouse.Shell;

/// <summary>Marks a class that tools may show as a graph of nodes. The game itself never looks at it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class GraphAttribute(string startNode = "") : Attribute
{
    public string StartNode { get; } = startNode;
}
