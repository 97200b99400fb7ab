using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Gives the hint that is due, when the child rests.</summary>
public sealed class ActivatedDressingTutorial : Component
{
    internal IDressingTutorialContainer _dressingTutorialContainer = null!;
    internal IFilterBehaviour _filterBehaviour = null!;

    private IDressingTutorial? _shown;

    public void TryShowActivatedTutorial()
    {
        if (!_filterBehaviour.IsPermitted())
            return;
        _shown = _dressingTutorialContainer.GetDressingTutorial();
        _shown.ShowTutorial();
    }

    /// <summary>Hides what it has shown, though another hint may be due by now.</summary>
    public void HideActivatedTutorial()
    {
        _shown?.HideTutorial();
        _shown = null;
    }
}
