namespace Playhouse.Gameplay;

/// <summary>
/// Shows the objects for Android and hides the others, on every platform; <see cref="PlatformDependentObjects"/> chooses.
/// </summary>
public sealed class UtilsPlatformDependentObjects : Component
{
    internal SceneObject[] _iosObjects = [];
    internal SceneObject[] _androidObjects = [];

    protected override void OnWake()
    {
        foreach (var thing in _iosObjects.Concat(_androidObjects))
            thing.Active = false;
        foreach (var thing in _androidObjects)
            thing.Active = true;
    }
}
