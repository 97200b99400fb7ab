namespace Playhouse.Gameplay;

/// <summary>Pieces that lie on each other.</summary>
public interface IConfigurableObjectsStack
{
    /// <summary>The topmost piece; the stack's own object while it is empty.</summary>
    SceneObject GetLastObject();
}
