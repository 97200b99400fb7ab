using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What is seen behind the guests. One view melts into the next.</summary>
internal sealed class CafeBackdrops : Component
{
    internal IReadOnlyDictionary<string, Figure> _views = null!;

    /// <summary>Seconds in which one view fades into the next.</summary>
    private const float MeltTime = 0.8f;

    private Figure _shown = null!;

    protected override void OnWake()
    {
        foreach (var view in _views.Values)
            view.SceneObject.Active = false;
        _shown = Chance.Pick([.. _views.Values]);
        _shown.SceneObject.Active = true;
    }

    public void Show(string name)
    {
        var (last, next) = (_shown, _views[name]);
        if (next == last)
            return;
        _shown = next;
        (last.Get<SortingGroup>()!.Order, next.Get<SortingGroup>()!.Order) = (SortingOrders.Backdrop, SortingOrders.Backdrop + 1);
        next.Alpha = 0;
        next.SceneObject.Active = true;
        next.FadeTo(1, MeltTime).OnDone(() => last.SceneObject.Active = false);
    }
}
