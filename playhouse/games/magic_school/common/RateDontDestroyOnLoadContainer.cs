namespace Playhouse.Games.MagicSchool;

/// <summary>Keeps the first object of its kind through all scene changes. Later ones go at once.</summary>
public sealed class RateDontDestroyOnLoadContainer : Component
{
    private static readonly PerRun<RateDontDestroyOnLoadContainer?> _instance = new();

    protected override void OnWake()
    {
        if (_instance.Value.Alive() != null)
        {
            SceneObject.DestroyNow();
            return;
        }
        _instance.Value = this;
        SceneObject.MakePermanent();
    }
}
