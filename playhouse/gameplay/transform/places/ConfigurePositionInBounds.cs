namespace Playhouse.Gameplay;

/// <summary>Places objects anywhere in an area around its target.</summary>
public sealed class ConfigurePositionInBounds : Component, ITransformPositionConfigurable
{
    /// <summary>Null for its own object.</summary>
    internal Transform? _targetTransform;
    internal Vector2 _size;

    public void ConfigurePosition(SceneObject item)
    {
        Vector2 middle = (_targetTransform ?? Transform).Position;
        var reach = _size / 2;
        item.Transform.Position = middle + new Vector2(Chance.Range(-reach.X, reach.X), Chance.Range(-reach.Y, reach.Y));
    }

    public void Dispose() { }
}
