namespace Playhouse.Gameplay;

/// <summary>
/// While it is switched on, its object lies over the others of its sorting layer, and of its group if it is in one. Of several, the
/// latest is the topmost.
/// </summary>
internal sealed class TopmostSorting : Component
{
    private static readonly PerRun<List<TopmostSorting>> _all = new(() => []);

    internal SortingGroup? _group;

    /// <summary>How the group was. Copies take it along, so that one made meanwhile returns to it as it wakes.</summary>
    internal (bool IsOn, int Order)? _before;

    protected override void OnWake()
    {
        Enabled = false;
        PutBack();
    }

    protected override void OnEnable()
    {
        _group ??= Get<SortingGroup>() ?? SceneObject.Add(new SortingGroup
        {
            Enabled = false,
            SortingLayerId = SceneObject.GetBelow<Renderer>()?.SortingLayerId ?? 0,
        });
        _before = (_group.Enabled, _group.Order);
        _group.Enabled = true;
        _all.Value.Add(this);
        for (var i = 0; i < _all.Value.Count; i++)
            _all.Value[i]._group!.Order = SortingOrders.Carried + i;
    }

    protected override void OnDisable()
    {
        _all.Value.Remove(this);
        PutBack();
    }

    private void PutBack()
    {
        if (_before is { } before)
            (_group!.Enabled, _group.Order) = before;
        _before = null;
    }
}
