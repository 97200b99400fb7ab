/*
 * While enabled, it listens for the garage and the track to be loaded, and gives the object's
 * sorting group order -1 for the first and 0 for the second.
 */
namespace Playhouse.Games.Cars;

/// <summary>The car stands behind the garage's parts, and among the road's.</summary>
public sealed class SceneSortingGroupSetter : Component
{
    private SortingGroup? _sortingGroup;

    protected override void OnWake() => _sortingGroup = Get<SortingGroup>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnGarageLoaded, SetLayerGarage);
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, SetLayerCity);
    }

    public void SetLayerGarage() => SetOrder(-1);

    public void SetLayerCity() => SetOrder(0);

    private void SetOrder(int order)
    {
        // The group is optional; without one both events change nothing.
        if (_sortingGroup == null)
            return;
        _sortingGroup.SortingLayerId = 0;
        _sortingGroup.Order = order;
    }
}
