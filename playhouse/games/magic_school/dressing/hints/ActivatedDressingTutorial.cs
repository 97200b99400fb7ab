using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Gives the hint that is due, when the child rests.</summary>
public sealed class ActivatedDressingTutorial : Component
{
    internal IDressingTutorialContainer _dressingTutorialContainer = null!;
    internal IFilterBehaviour _filterBehaviour = null!;

    internal IDressingTutorial? Shown { get; private set; }

    public void TryShowActivatedTutorial()
    {
        if (!_filterBehaviour.IsPermitted())
            return;
        Shown = _dressingTutorialContainer.GetDressingTutorial();
        Shown.ShowTutorial();
    }

    /// <summary>Hides what it has shown, though another hint may be due by now.</summary>
    public void HideActivatedTutorial()
    {
        Shown?.HideTutorial();
        Shown = null;
    }
}
