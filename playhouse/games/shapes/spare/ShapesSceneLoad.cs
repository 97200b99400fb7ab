namespace Playhouse.Games.Shapes;

/// <summary>Lets a button open any scene by its key, without the loading screen.</summary>
public sealed class ShapesSceneLoad : Component
{
    public void LoadScene(string name) => Scenes.Load(name);
}
