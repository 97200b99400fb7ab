/*
 * Has the hand tap at one fixed place if the filter permits, and raises an event on showing and on
 * hiding.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>The hand taps on something.</summary>
public sealed class DressingTutorial : Component, IDressingTutorial
{
    internal DressingTutorialVisualization _dressingTutorialVisualization = null!;
    internal Transform _showPosition = null!;
    internal IFilterBehaviour _filterBehaviour = null!;
    internal readonly SceneEvent _showTutorial = new();
    internal readonly SceneEvent _hideTutorial = new();

    public void ShowTutorial()
    {
        if (!_filterBehaviour.IsPermitted())
            return;
        _dressingTutorialVisualization.ShowFinger(_showPosition);
        _showTutorial.Raise();
    }

    public void HideTutorial()
    {
        // Hiding asks no filter, so the hide event is raised even when ShowTutorial returned early
        // and nothing was shown.
        _dressingTutorialVisualization.HideFinger();
        _hideTutorial.Raise();
    }
}
