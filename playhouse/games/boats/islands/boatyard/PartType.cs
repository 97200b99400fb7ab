namespace Playhouse.Games.Boats;

/// <summary>What a part of a small boat is, in the order in which they come.</summary>
internal enum PartType
{
    Body,
    Mast,
    Upgrades,
    Propellers,
    None,
}
