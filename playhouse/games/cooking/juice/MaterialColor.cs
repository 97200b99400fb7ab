namespace Playhouse.Games.Cooking;

/// <summary>A material, and the colors that it is to have.</summary>
public sealed record MaterialColor(Material Material, Color[] Colors);
