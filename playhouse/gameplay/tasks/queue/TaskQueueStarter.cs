namespace Playhouse.Gameplay;

/// <summary>Begins the tasks on its object when that is first active.</summary>
public sealed class TaskQueueStarter : Component
{
    protected override void OnStart() => Get<TaskHandler>()!.Initialize();
}
