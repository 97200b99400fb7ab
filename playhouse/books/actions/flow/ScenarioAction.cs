namespace Playhouse.Books;

/// <summary>Chooses a way through the book: from now on its scenes are the pages.</summary>
public sealed class ScenarioAction : BaseAction
{
    public override void Start()
    {
        if (targetObjectIds is { Length: > 0 } chosen)
        {
            foreach (var scene in project.scenes)
                if (scene.filter is not (Scene.Filter.RateBefore or Scene.Filter.RateAfter))
                    scene.isEnabled = false;
            foreach (var id in chosen)
                project.Find<Scene>(id)?.isEnabled = true;
            project.UpdatePages();
        }
        base.Start();
    }
}
