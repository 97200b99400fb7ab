namespace Playhouse.Games.MagicSchool;

/// <summary>The potion is made, and belongs to the child from now on.</summary>
public sealed class PotionsAddElementCountSignal : ASignal;
