namespace Playhouse.Core;

/// <summary>Notes for a scene what belongs to a larger screen and what doesn't. By itself it switches nothing.</summary>
public sealed class ResolutionDependedEnableDisable : Component
{
    internal List<SceneObject> enableObjects = [];
    internal List<SceneObject> disableObjects = [];
}
