namespace Playhouse.Gameplay;

/// <summary>Shows only those of its objects that are meant for this platform. A Mac counts as iOS, other desktops as Android.</summary>
public sealed class PlatformDependentObjects : Component
{
    internal TargetPlatform[] targetPlatforms = [];

    protected override void OnWake() => InitObjects();

    public void InitObjects()
    {
        DisableAll();
        InitializePlatformObjects(OperatingSystem.IsIOS() || OperatingSystem.IsMacOS() ? BuildPlatform.Ios : BuildPlatform.Android);
    }

    public void DisableAll()
    {
        foreach (var thing in targetPlatforms.SelectMany(target => target.dependentObjects))
            thing.Active = false;
    }

    /// <summary>Shows the objects of the first entry for this platform, if there is one.</summary>
    public void InitializePlatformObjects(BuildPlatform buildPlatform)
    {
        foreach (var thing in Array.Find(targetPlatforms, target => target.buildPlatform == buildPlatform)?.dependentObjects ?? [])
            thing.Active = true;
    }
}
