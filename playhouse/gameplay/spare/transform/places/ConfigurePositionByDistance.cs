/*
 * Remembers the last place it gave out, so that each call continues the row until Dispose forgets
 * it.
 */
namespace Playhouse.Gameplay;

/// <summary>Lines objects up, each a step further than the last.</summary>
public sealed class ConfigurePositionByDistance : Component, ITransformPositionConfigurable
{
    internal Vector3 _beginPosition;
    internal Vector3 _distancePosition;

    private Vector3? _lastPosition;

    public void ConfigurePosition(SceneObject item)
    {
        // The sum is null while there is no last position, so the first object gets the beginning
        // itself: from X 5 in steps of 2 come 5, 7, 9.
        var next = _lastPosition + _distancePosition ?? _beginPosition;
        item.Transform.Position = next;
        _lastPosition = next;
    }

    public void Dispose() => _lastPosition = null;
}
