namespace Playhouse.Games.Cooking;

/// <summary>A value for a float of an animator.</summary>
public readonly record struct FloatParameter(string Name, float Value);
