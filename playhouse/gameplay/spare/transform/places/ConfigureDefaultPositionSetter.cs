namespace Playhouse.Gameplay;

/// <summary>Places every object at the same point.</summary>
public sealed class ConfigureDefaultPositionSetter : Component, ITransformPositionConfigurable
{
    internal Vector2 _defaultPosition;

    /// <summary>The point is relative to the parent of each object.</summary>
    internal bool _local;

    public void SetDefaultPosition(Vector2 position) => _defaultPosition = position;

    public void ConfigurePosition(SceneObject item)
    {
        if (_local)
            item.Transform.LocalPosition = _defaultPosition;
        else
            item.Transform.Position = _defaultPosition;
    }

    public void Dispose() => _defaultPosition = Vector2.Zero;
}
