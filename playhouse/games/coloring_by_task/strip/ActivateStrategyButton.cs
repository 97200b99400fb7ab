using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Brings the button of the chosen way to play to the front. Nothing brings the others back.</summary>
internal sealed class ActivateStrategyButton : Component
{
    internal PrefsKeySelector _strategyIdKey = PrefsKeyData.Strategy;
    internal IReadOnlyList<ColoringSelectStrategy> _coloringSelectStrategies = [];

    /// <summary>The sorting of each button, in the same order.</summary>
    internal IReadOnlyList<IRendererSorting> _rendererSortings = [];
    internal int _targetLayer = 35;

    public void SelectButton()
    {
        var chosen = _strategyIdKey.ReadIndex(_coloringSelectStrategies.Count);
        for (var i = 0; i < _coloringSelectStrategies.Count; i++)
            if (_coloringSelectStrategies[i].SelectedStrategy == chosen)
                _rendererSortings[i].SetOrder(_targetLayer);
    }
}
