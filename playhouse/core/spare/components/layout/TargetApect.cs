namespace Playhouse.Core;

/// <summary>Objects that are there only on screens of this shape.</summary>
public sealed class TargetApect
{
    internal AspectRatio ratio;
    internal SceneObject[] dependentObjects = [];
}
