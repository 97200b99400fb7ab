namespace Playhouse.Games.Dressing;

/// <summary>Has several hints, and knows which one is due.</summary>
public interface IDressingTutorialContainer
{
    IDressingTutorial GetDressingTutorial();
}
