namespace Playhouse.Gameplay;

/// <summary>Names the tasks of a room.</summary>
public sealed class LocalGameplayProvider : Component, IProvider<TaskHandler>
{
    internal TaskHandler _taskHandler = null!;

    public TaskHandler Get() => _taskHandler;
}
