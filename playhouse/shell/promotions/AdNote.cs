namespace Playhouse.Shell;

/// <summary>Stands in for promoted apps until they have come.</summary>
public sealed class AdNote : AdComponentBase
{
    protected override void OnInit() => SceneObject.Active = false;
}
