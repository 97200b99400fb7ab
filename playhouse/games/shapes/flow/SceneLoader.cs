namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class SceneLoader : Component
{
    /// <summary>Hears of the back key.</summary>
    public Form? currentForm { get; set; }

    public string SceneName { get; private set; } = "";
    public EventHandlers<SceneLoader> LoadBeginEvent { get; } = new();
    public EventHandlers<SceneLoader> LoadEndEvent { get; } = new();

    public bool SwitchToScene(string scene, string sceneName, Action? loadEndAction = null) => true;
}
