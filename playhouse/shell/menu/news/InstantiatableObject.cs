namespace Playhouse.Shell;

/// <summary>A template, and where below a parent it is to stand.</summary>
public sealed class InstantiatableObject
{
    internal Transform _rootTransform = null!;
    internal Template _object = null!;
    internal Vector3 _position;
    internal Vector3 _rotation;
    internal Vector3 _scale;

    public SceneObject Make()
    {
        var made = _object.Make(_rootTransform.SceneObject);
        made.Transform.LocalPosition = _position;
        made.Transform.LocalAngles = _rotation;
        made.Transform.Scale = _scale;
        return made;
    }
}
