namespace Playhouse.Core;

/// <summary>What stands for a type.</summary>
/// <param name="Scenes">The paths of the scenes whose end it outlives; null for none.</param>
public sealed record DependenceData(object Object, string[]? Scenes);
