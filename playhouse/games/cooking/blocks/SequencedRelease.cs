namespace Playhouse.Games.Cooking;

/// <summary>Destroys objects one after the other, so that no frame has to bear it all.</summary>
public sealed class SequencedRelease : Component
{
    /// <summary>The objects to release, which are forgotten afterwards.</summary>
    internal SceneObject[] _objectsToRelease = [];

    /// <summary>Seconds of pause after each object.</summary>
    internal float _waitStep;
    internal readonly SceneEvent _releaseBegan = new();
    internal readonly SceneEvent _releaseCompleted = new();

    public void Begin() => Release().Forget();

    public async Task ReleaseObjects(SceneObject[] objects)
    {
        foreach (var released in objects)
        {
            released.Alive()?.Destroy();
            await Wait.Seconds(_waitStep);
        }
    }

    private async Task Release()
    {
        _releaseBegan.Raise();
        await ReleaseObjects(_objectsToRelease);
        // Their drawings and sounds go with the end of the frame.
        await Wait.NextFrame;
        if (IsGone)
            return;
        _objectsToRelease = [];
        _releaseCompleted.Raise();
    }
}
