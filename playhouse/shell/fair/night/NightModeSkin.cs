namespace Playhouse.Shell;

/// <summary>Something of the fair that looks different at night.</summary>
public abstract class NightModeSkin : Component
{
    protected override void OnEnable()
    {
        ListenUntilDisabled(NightModeController.OnModeChanged, ChangeSkinByMode);
        if (NightModeController.instance is { } night)
            ChangeSkinByMode(night.CurrentMode);
    }

    public abstract void ChangeSkinByMode(NightModeController.Mode mode);
}
