namespace Playhouse.Games.Shapes;

/// <summary>The forms of the endless game, in the order in which they come into play.</summary>
public sealed class ExtraGameForms : AssetList<string>;
