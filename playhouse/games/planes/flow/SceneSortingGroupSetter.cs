using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>Gives a thing that comes along the drawing order of the scene in which it is.</summary>
public sealed class SceneSortingGroupSetter : Component
{
    internal int _outdoorLayerID;
    internal int _outdoorOrderInLayer = 2;
    internal int _planesLayerID;
    internal int _planesOrderInLayer = 200;

    private SortingGroup? _sortingGroup;

    protected override void OnWake() => _sortingGroup = Get<SortingGroup>();

    protected override void OnEnable()
    {
        var scene = GlobalSceneManager.Instance.CurrentSceneName;
        if (scene.StartsWith(ConstantsPlanes.planesScene, StringComparison.Ordinal))
            SetLayerPlanes();
        else if (scene.StartsWith(ConstantsPlanes.outdoorScene, StringComparison.Ordinal))
            SetLayerOutdoor();
    }

    public void SetLayerPlanes() => Set(_planesLayerID, _planesOrderInLayer);

    public void SetLayerOutdoor() => Set(_outdoorLayerID, _outdoorOrderInLayer);

    private void Set(int layer, int order)
    {
        if (_sortingGroup != null)
            (_sortingGroup.SortingLayerId, _sortingGroup.Order) = (layer, order);
    }
}
