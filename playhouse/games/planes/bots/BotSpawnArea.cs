namespace Playhouse.Games.Planes;

/// <summary>Where a bot waits in the sky. The first plane that comes by takes it along.</summary>
public sealed class BotSpawnArea : Component, ITriggerEnter
{
    internal SceneObject _bot = null!;

    /// <summary>The bot sets out to join the plane.</summary>
    internal readonly SceneEvent _setOut = new();

    private FollowingBot _botInstance = null!;
    private bool _isTriggered;

    protected override void OnEnable()
    {
        _botInstance = _bot.Get<FollowingBot>()!;
        // It may still be with the plane.
        _isTriggered = _botInstance.IsInitalized;
        if (_isTriggered)
            return;
        _botInstance.botSpawnArea = Transform;
        _bot.SetParent(SceneObject);
        _bot.Active = !_botInstance.IsSpawningOutside;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (_isTriggered || _botInstance.IsInitalized || !other.IsPlane())
            return;
        _isTriggered = true;
        _bot.Active = true;
        // Beside the area, where it goes with the rest of the sky.
        _bot.SetParent(SceneObject.Parent);
        _botInstance.Init();
        _setOut.Raise();
    }
}
