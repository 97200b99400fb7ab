/*
 * Holds a layer id and an order that RendererSortingChanger's parameterless methods read at each
 * call.
 */
namespace Playhouse.Gameplay;

public class SortingLayerData : Asset
{
    internal int _sortingLayerID;
    internal int _sortingOrder;

    public int SortingLayerID => _sortingLayerID;
    public int SortingOrder => _sortingOrder;
}
