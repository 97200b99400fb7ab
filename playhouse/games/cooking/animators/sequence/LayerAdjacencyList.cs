namespace Playhouse.Games.Cooking;

/// <summary>Which states of a layer each of them reaches in one step.</summary>
public sealed record LayerAdjacencyList(string Name, Dictionary<string, List<AnimatorState>> States);
