namespace Playhouse.Games.Shapes;

/// <summary>The colors of the endless game, in the order in which they come into play.</summary>
public sealed class ExtraGameColors : AssetList<Color>;
