namespace Playhouse.Gameplay;

/// <summary>
/// Brings the items that leave one end of a <see cref="UiScrollBase"/> to the other. No gap shows in a view that is at least one
/// item shorter than the row.
/// </summary>
public sealed class UiInfiniteScroll : Component
{
    private UiScrollBase _uiScrollBase = null!;

    /// <summary>Called by <see cref="UiScrollBase.Init"/>.</summary>
    public void Init()
    {
        _uiScrollBase = Get<UiScrollBase>()!;
        var view = _uiScrollBase.ScrollRect;
        view.Moved.Remove(OnScroll);
        view.Moved.Add(OnScroll);
        view.Edges = ScrollEdges.Free;
    }

    private void OnScroll(Vector2 share)
    {
        for (var i = 0; i < _uiScrollBase.Items.Count; i++)
            Wrap(_uiScrollBase.Items[i]);
        // After a long leap the item in the middle is one that has only now come round.
        _uiScrollBase.FindCurrent();
    }

    private void Wrap(LayoutRect item)
    {
        var rounds = _uiScrollBase.RoundsIn(_uiScrollBase.PositionOf(item));
        if (rounds == 0)
            return;
        var position = item.AnchoredPosition;
        PositionsAxis.GetAxisProp(ref position, _uiScrollBase.ScrollType) -= rounds;
        item.AnchoredPosition = position;
    }
}
