namespace Playhouse.Services;

/// <summary>Makes the analytics object, once a run.</summary>
public sealed class AnalyticsPersistentContainer : Component
{
    private static readonly PerRun<AnalyticsPersistentContainer?> _instance = new();

    internal Template _template = null!;

    protected override void OnWake()
    {
        if (_instance.Value.Alive() != null)
        {
            SceneObject.DestroyNow();
            return;
        }
        _instance.Value = this;
        _template.Make(SceneObject);
        SceneObject.MakePermanent();
    }
}
