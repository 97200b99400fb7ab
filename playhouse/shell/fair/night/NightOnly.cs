namespace Playhouse.Shell;

/// <summary>Shows what is below its object only at night.</summary>
internal sealed class NightOnly : NightModeSkin
{
    private UiGroup Group => field ??= SceneObject.Add(new UiGroup());

    // It stays awake by day: while night falls, it is seen in one half of the picture.
    public override void ChangeSkinByMode(NightModeController.Mode mode) => Group.Alpha = mode == NightModeController.Mode.night ? 1 : 0;
}
