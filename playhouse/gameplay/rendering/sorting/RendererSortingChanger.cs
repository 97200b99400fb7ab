/*
 * Writes one order or layer to all listed renderers, or shifts their orders by a shared delta.
 * OnWake records the starting values by index, and ResetToDefault writes them back through the
 * same indexes. So _renderers must be filled before waking and keep its sequence afterwards.
 */
namespace Playhouse.Gameplay;

/// <summary>Moves several things together in the order of drawing, and back to where they were when it woke.</summary>
public sealed class RendererSortingChanger : Component, IResettableBehaviour
{
    internal SortingLayerData _sortingData = null!;
    internal IRendererSorting[] _renderers = [];

    private int[] _initOrders = [];
    private int[] _initLayers = [];

    protected override void OnWake()
    {
        _initOrders = Array.ConvertAll(_renderers, static r => r.GetOrder());
        _initLayers = Array.ConvertAll(_renderers, static r => r.GetLayer());
    }

    public void SetOrder() => SetOrder(_sortingData.SortingOrder);

    public void SetOrder(int order)
    {
        foreach (var renderer in _renderers)
            renderer.SetOrder(order);
    }

    public void AppendOrder() => AppendOrder(_sortingData.SortingOrder);

    /// <summary>Keeps what lies over what among them.</summary>
    public void AppendOrder(int delta)
    {
        // Shifts add up: orders 1 and 3 with a delta of 10 become 11 and 13, then 21 and 23 on a
        // second call.
        foreach (var renderer in _renderers)
            renderer.SetOrder(renderer.GetOrder() + delta);
    }

    public void SetLayer() => SetLayerID(_sortingData.SortingLayerID);

    public void SetLayerID(int id)
    {
        foreach (var renderer in _renderers)
            renderer.SetLayer(id);
    }

    public void ResetToDefault()
    {
        // Until OnWake has run the saved arrays are empty, and nothing is written.
        for (var i = 0; i < _initOrders.Length; i++)
        {
            _renderers[i].SetOrder(_initOrders[i]);
            _renderers[i].SetLayer(_initLayers[i]);
        }
    }
}
