namespace Playhouse.Core;

/// <summary>Objects that are there only on this platform.</summary>
public sealed class TargetPlatform
{
    internal BuildPlatform buildPlatform;
    internal SceneObject[] dependentObjects = [];
}
