/*
 * Passes order and layer straight through to the ISorted that a subclass supplies, and keeps no
 * copy of either.
 */
namespace Playhouse.Gameplay;

/// <summary>What all proxies of <see cref="IRendererSorting"/> share.</summary>
public abstract class RendererSorting : Component, IRendererSorting
{
    protected abstract ISorted Sorted { get; }

    public int GetOrder() => Sorted.Order;

    public void SetOrder(int order) => Sorted.Order = order;

    public int GetLayer() => Sorted.SortingLayerId;

    public void SetLayer(int layer) => Sorted.SortingLayerId = layer;
}
