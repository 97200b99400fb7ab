namespace Playhouse.Books;

/// <summary>Leads to a scene, or else to the next page.</summary>
public sealed class ChangeSceneAction : BaseAction
{
    internal int sceneId = -1;

    /// <summary>What the reader sees. A page that a finger has turned lies there before it counts as the current scene.</summary>
    private Scene? ShownScene => player.CurrentScene is { SceneObject.Active: true } current
        ? current
        : Array.Find(project.scenes, static scene => scene is { CanBePage: true, SceneObject.Active: true });

    protected override void ReadSettings(Table data)
    {
        sceneId = data.Get("scene", -1);
    }

    public override void Start() => player.StartCoroutine(Change(ShownScene));

    /// <summary>Waits for another change that is on its way. When that one leaves the same scene, it takes the place of this.</summary>
    private IEnumerator<Wait> Change(Scene? from)
    {
        while (player.IsChanging)
            yield return Wait.NextFrame;
        // The book may have been closed.
        if (player.project != project || (from != null && player.CurrentScene != from))
            yield break;
        if (project.Find<Scene>(sceneId) is { type: Scene.Type.Popup } popup)
            player.ShowPopup(popup);
        else if (project.Find<Scene>(sceneId) is { } scene)
            player.SwitchToScene(scene);
        else
            player.NextPage();
    }
}
