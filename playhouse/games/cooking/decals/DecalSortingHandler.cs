/*
 * Keeps one rising counter and gives its next number to whichever mark is passed in, so the latest
 * has the highest order.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Puts each mark that is touched over all before it.</summary>
public sealed class DecalSortingHandler : Component
{
    internal int _initialSortingOrder = 3;

    private readonly Dictionary<SceneObject, RendererSortingChanger> _decalSorting = new(8);

    public void SetDecalOrder(SceneObject decal)
    {
        if (!_decalSorting.TryGetValue(decal, out var sorting))
            sorting = _decalSorting[decal] = decal.Get<RendererSortingChanger>()!;
        // Counts up before use: from 3, the first mark gets 4 and the next 5, and a mark that
        // comes again moves up to 6.
        sorting.SetOrder(++_initialSortingOrder);
    }
}
