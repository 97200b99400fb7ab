namespace Playhouse.Gameplay;

/// <summary>Moves an answer to a character, such as into its hand.</summary>
public sealed class MoverToCharacter : Component, IVisualizer
{
    /// <summary>Its own object when none is set.</summary>
    internal Transform? _objectToMove;

    /// <summary>Seconds.</summary>
    internal float _duration;
    internal readonly SceneEvent _moveBegan = new();
    internal Transform? _target;

    private Tween? _moveTween;

    public void SetTarget(Collider target) => CacheTarget(target.SceneObject);

    /// <summary>The character is the parent of this object.</summary>
    public void SetTargetByObject(SceneObject target) =>
        CacheTarget(target.Parent ?? throw new ArgumentException($"\"{target.Path}\" has no parent to move to"));

    /// <param name="target">Its provider names the place.</param>
    public void CacheTarget(SceneObject target) =>
        _target = target.Require<IProvider<Transform>>($"a {nameof(TransformProvider)}").Get();

    /// <summary>Goes to where the target is now. Without one it ends at once.</summary>
    public async Task Visualize(CancellationToken cancellation)
    {
        if (_target.Alive() is not { } target)
            return;
        _moveBegan.Raise();
        _moveTween = (_objectToMove ?? Transform).MoveTo(target.Position, _duration).KilledBy(cancellation).BoundTo(this);
        await _moveTween;
    }

    /// <summary>Leaves the answer where it is.</summary>
    public void EndMoving() => _moveTween?.Kill();
}
