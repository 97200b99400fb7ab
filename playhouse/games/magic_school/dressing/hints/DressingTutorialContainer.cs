namespace Playhouse.Games.Dressing;

/// <summary>Has one of its hints for each visit to its room.</summary>
public sealed class DressingTutorialContainer : Component, IDressingTutorialContainer
{
    private const int DefaultIndex = 0;

    internal readonly List<IDressingTutorial> _dressingTutorials = [];

    protected override void OnStart() => Chance.Shuffle(_dressingTutorials);

    public IDressingTutorial GetDressingTutorial() => _dressingTutorials[DefaultIndex];
}
