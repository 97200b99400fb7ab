namespace Playhouse.Games.Dressing;

/// <summary>A hint that the hand can give.</summary>
public interface IDressingTutorial
{
    void ShowTutorial();

    void HideTutorial();
}
