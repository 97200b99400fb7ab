namespace Playhouse.Games.AnimalMixing;

/// <summary>Plays the game on or below its object once more.</summary>
internal sealed class RestartGame : Component
{
    public void RestartScene()
    {
        var controller = SceneObject.GetBelow<SceneController>()!;
        controller.IsOnRestart = true;
        controller.ResetScene();
        controller.PlayScene();
    }
}
