using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>Makes what outlives the scenes of boats or planes, unless an earlier scene has made it. In the menu it goes.</summary>
public sealed class ManagersController : SoleComponent<ManagersController>
{
    internal Template globalManagersTemplate = null!;

    protected override void OnWake()
    {
        Touches.MultiTouch = false;
        if (PublishForever())
            CreateGlobalManagers();
    }

    protected override void OnEnable() => ListenUntilDisabled(GlobalSceneManager.Instance?.MainMenuLoadCompleted, SceneObject.Destroy);

    public void CreateGlobalManagers() => globalManagersTemplate.Make(SceneObject);
}
