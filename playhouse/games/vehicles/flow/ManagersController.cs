using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>Makes what outlives the scenes of boats or planes, unless an earlier scene has made it. In the menu it goes.</summary>
public sealed class ManagersController : SoleComponent<ManagersController>
{
    internal Template globalManagersTemplate = null!;

    protected override void OnWake()
    {
        // Also where the child comes back from a scene in which every finger counts.
        Touches.MultiTouch = false;
        if (PublishForever())
            CreateGlobalManagers();
    }

    protected override void OnEnable() => ListenUntilDisabled(GlobalSceneManager.Instance?.MainMenuLoadCompleted, SceneObject.Destroy);

    protected override void OnDisable() => Touches.MultiTouch = true;

    public void CreateGlobalManagers() => globalManagersTemplate.Make(SceneObject);
}
