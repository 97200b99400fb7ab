namespace Playhouse.Games.Cars;

/// <summary>Makes what outlives the cars' scenes, unless an earlier scene has made it.</summary>
public sealed class ManagersController : Component
{
    /// <summary>The tag of the object that it makes.</summary>
    public const string Tag = "Managers";

    internal Template globalManagersTemplate = null!;

    protected override void OnWake()
    {
        if (Scenes.FindTagged(Tag) != null)
            return;
        globalManagersTemplate.Make();
        SceneObject.Destroy();
    }
}
