using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Lets one finger at a time play, and tells which shape the picture has.</summary>
[HookOrder(-10)]
public sealed class ScreenTypeDefiner : SoleComponent<ScreenTypeDefiner>
{
    private const float Wide = 2.1f;
    private const float Normal = 1.6f;

    private bool _keptAwake;

    public ScreenType screenType { get; private set; }

    protected override void OnWake()
    {
        Publish();
        _keptAwake = ThisDevice.KeepsAwake;
        Clock.TargetRate = 60;
        Touches.MultiTouch = false;
        ThisDevice.KeepsAwake = true;
        screenType = Of(Camera.Main!.Aspect);
    }

    // It holds for the whole app: the next scene would inherit it.
    protected override void OnDestroy() => ThisDevice.KeepsAwake = _keptAwake;

    internal static ScreenType Of(float aspect) => aspect switch
    {
        > Wide => ScreenType.Type19_5x9,
        > Normal => ScreenType.Type16x9,
        _ => ScreenType.Type4x3,
    };
}
