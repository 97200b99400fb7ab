namespace Playhouse.Games.Planes;

/// <summary>Finds the hangar of a block.</summary>
public sealed class HangarLinkContainer
{
    /// <summary>The links in the order of their blocks: call <see cref="Sort"/> after a change.</summary>
    internal List<HangarLink> _links = [];

    private readonly HangarLink _etalon = new();

    public HangarLink? Get(string theBlockId)
    {
        _etalon.Id = theBlockId;
        var place = _links.BinarySearch(_etalon);
        return place < 0 ? null : _links[place];
    }

    public void Sort() => _links.Sort();
}
