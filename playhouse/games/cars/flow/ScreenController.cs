using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Knows the screen's shape, by which garage, race and driver choose their layouts, and keeps the screen lit.</summary>
public sealed class ScreenController : SoleComponent<ScreenController>
{
    public ScreenType ScreenType { get; private set; }

    protected override void OnWake()
    {
        PublishIfFirst();
        if (instance != this)
            SceneObject.Destroy();
    }

    protected override void OnStart()
    {
        if (instance != this)
            return;
        ScreenType = ScreenTypes.Of(Camera.Main?.Aspect);
        ThisDevice.KeepsAwake = true;
    }
}
