namespace Playhouse.Shell;

/// <summary>Something of the fair that looks different at night.</summary>
public abstract class NightModeSkin : Component
{
    protected override void OnEnable()
    {
        NightModeController.OnModeChanged += ChangeSkinByMode;
        if (NightModeController.instance is { } night)
            ChangeSkinByMode(night.CurrentMode);
    }

    protected override void OnDisable() => NightModeController.OnModeChanged -= ChangeSkinByMode;

    public abstract void ChangeSkinByMode(NightModeController.Mode mode);
}
