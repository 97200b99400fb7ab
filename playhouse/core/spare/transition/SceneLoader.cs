namespace Playhouse.Core;

/// <summary>For buttons that lead to another scene.</summary>
public sealed class SceneLoader : Component
{
    public void LoadScene(string sceneToLoad) => SceneTransition.Instance?.LoadScene(sceneToLoad, 0);
}
