using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Its first child is the background of the puzzle, its second that of the show.</summary>
internal sealed class BackgroundSwitcher : SoleComponent<BackgroundSwitcher>
{
    private SceneObject _puzzleBackground = null!;
    private SceneObject _showBackground = null!;

    protected override void OnWake() => (_puzzleBackground, _showBackground) = (SceneObject.Child(0), SceneObject.Child(1));

    protected override void OnStart() => PublishIfFirst();

    public void SwitchToShow() => (_puzzleBackground.Active, _showBackground.Active) = (false, true);

    public void SwitchToPuzzle() => (_showBackground.Active, _puzzleBackground.Active) = (false, true);
}
