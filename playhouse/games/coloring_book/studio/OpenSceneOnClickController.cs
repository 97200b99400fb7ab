namespace Playhouse.Games.ColoringBook;

/// <summary>Puts the page away and opens another scene, without the loading screen.</summary>
internal sealed class OpenSceneOnClickController : Button
{
    internal string SceneName = "";

    public OpenSceneOnClickController() => Clicked.Add(Open);

    private void Open()
    {
        PageCanvas.SelectedPage = null;
        Scenes.Load(SceneName);
    }
}
