using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Which hangar belongs to a block.</summary>
public sealed class HangarLink : IOwnerId<string>, IComparable<HangarLink>
{
    internal string _blockId = "";
    internal string _hangarId = "";

    public string BlockId => _blockId;

    public string HangarId => _hangarId;

    public string Id { get => _blockId; set => _blockId = value; }

    /// <summary>Compares links by their blocks; a missing one comes last.</summary>
    public int CompareTo(HangarLink? other) => other == null ? -1 : string.Compare(BlockId, other.BlockId, StringComparison.CurrentCulture);
}
