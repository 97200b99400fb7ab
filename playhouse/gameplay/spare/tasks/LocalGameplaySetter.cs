namespace Playhouse.Gameplay;

/// <summary>Makes a room the one that is being played.</summary>
public sealed class LocalGameplaySetter : Component
{
    internal GlobalTaskHandler _globalTaskHandler = null!;

    /// <param name="taskHolder">Without a provider of tasks on it, nothing changes.</param>
    public void Set(SceneObject taskHolder)
    {
        if (taskHolder.Get<IProvider<TaskHandler>>() is { } room)
            _globalTaskHandler.SetLocalGameplay(room.Get());
    }
}
