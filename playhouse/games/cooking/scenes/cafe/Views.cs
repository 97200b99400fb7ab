/*
 * Keeps one view active at a time, at first a random one, and swaps it by name in Show.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What is seen behind the guests.</summary>
internal sealed class Views : Component
{
    internal IReadOnlyDictionary<string, Figure> _views = null!;

    private Figure _shown = null!;

    protected override void OnWake()
    {
        foreach (var view in _views.Values)
            view.SceneObject.Active = false;
        _shown = Chance.Pick([.. _views.Values]);
        _shown.SceneObject.Active = true;
    }

    /// <summary>
    /// The name has to be a key of _views. Asking for the view already shown merely switches it off
    /// and on.
    /// </summary>
    public void Show(string view)
    {
        _shown.SceneObject.Active = false;
        _shown = _views[view];
        _shown.SceneObject.Active = true;
    }
}
