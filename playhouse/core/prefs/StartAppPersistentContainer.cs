namespace Playhouse.Core;

/// <summary>
/// Keeps the object that it sits on for the whole run, and lets no second one live. It comes before the other components, so
/// that those of a second object never wake.
/// </summary>
[HookOrder(-2000)]
public sealed class StartAppPersistentContainer : Component
{
    private static readonly PerRun<StartAppPersistentContainer?> _first = new();

    protected override void OnWake()
    {
        if (_first.Value.Alive() != null)
        {
            SceneObject.DestroyNow();
            return;
        }
        _first.Value = this;
        SceneObject.MakePermanent();
    }
}
