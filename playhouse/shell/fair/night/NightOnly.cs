namespace Playhouse.Shell;

/// <summary>Has a thing only at night.</summary>
internal sealed class NightOnly : NightModeSkin
{
    internal SceneObject _thing = null!;

    public override void ChangeSkinByMode(NightModeController.Mode mode) => _thing.Active = mode == NightModeController.Mode.night;
}
