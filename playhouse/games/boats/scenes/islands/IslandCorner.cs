/*
 * Swaps two corner objects whenever an island opens or closes, so that just one is active after
 * each event, and wakes with the way out of the island hidden.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>While an island is open, the corner leads out of it, and not out of the sea.</summary>
internal sealed class IslandCorner : Component
{
    internal SceneObject _outOfSea = null!;
    internal SceneObject _outOfIsland = null!;

    protected override void OnWake() => _outOfIsland.Active = false;

    protected override void OnEnable()
    {
        Island.onOpenAction += LeadOutOfIsland;
        Island.onCloseAction += LeadOutOfSea;
    }

    /// <summary>
    /// Island's events are static and outlive this component, so each handler added in OnEnable is
    /// removed here.
    /// </summary>
    protected override void OnDisable()
    {
        Island.onOpenAction -= LeadOutOfIsland;
        Island.onCloseAction -= LeadOutOfSea;
    }

    private void LeadOutOfIsland() => Show(isIsland: true);

    private void LeadOutOfSea()
    {
        Show(isIsland: false);
        Get<CornerRest>()?.Enabled = true;
    }

    private void Show(bool isIsland)
    {
        _outOfSea.Active = !isIsland;
        _outOfIsland.Active = isIsland;
    }
}
