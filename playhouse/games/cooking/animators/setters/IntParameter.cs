namespace Playhouse.Games.Cooking;

/// <summary>A value for an int of an animator. For a random setter, it is the number of choices.</summary>
public readonly record struct IntParameter(string Name, int Value);
