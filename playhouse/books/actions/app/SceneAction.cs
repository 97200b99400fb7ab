namespace Playhouse.Books;

/// <summary>Begins when a scene is there: a certain one, or any.</summary>
public sealed class SceneAction : BaseAction
{
    internal int sceneId = -1;

    protected override void ReadSettings(Table data)
    {
        sceneId = data.Get("scene", -1);
    }

    /// <summary>Does nothing: a change of scene begins it, and nobody else.</summary>
    public override void Start() { }

    public void OnSceneChange(Scene target)
    {
        if (sceneId < 0 || sceneId == target.id)
            InvokeRelations("Start");
    }
}
