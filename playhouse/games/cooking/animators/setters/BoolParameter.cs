namespace Playhouse.Games.Cooking;

/// <summary>A value for a bool of an animator. For a trigger, it tells whether it is set or taken back.</summary>
public readonly record struct BoolParameter(string Name, bool Value);
