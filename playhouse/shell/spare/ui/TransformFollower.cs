namespace Playhouse.Shell;

/// <summary>Stands where another thing does, and stays there when that is gone.</summary>
public sealed class TransformFollower : Component
{
    internal Transform _transformToFollow = null!;

    protected override void OnFrame()
    {
        if (_transformToFollow.Alive() is { } followed)
            Transform.Position = followed.Position;
    }
}
