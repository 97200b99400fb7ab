namespace Playhouse.Shell;

/// <summary>A game in a list.</summary>
public sealed record Item(string itemName, string itemSize, Sprite icon);
