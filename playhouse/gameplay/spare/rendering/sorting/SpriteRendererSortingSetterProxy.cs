/*
 * Hands its renderer to the base class as the thing to sort.
 */
namespace Playhouse.Gameplay;

public sealed class SpriteRendererSortingSetterProxy : RendererSorting
{
    internal Renderer _renderer = null!;

    protected override ISorted Sorted => _renderer;
}
