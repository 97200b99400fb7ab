using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>All pictures, in collections. Those that are played begin with the one that the child has chosen.</summary>
internal sealed class ColoringCollectionHolder(params IReadOnlyList<TaskDataCollection> collections) : TaskDataCollection
{
    internal PrefsKeySelector _collectionIDKey = PrefsKeyData.Collection;
    internal PrefsKeySelector _paintIDKey = PrefsKeyData.Picture;

    public IReadOnlyList<TaskDataCollection> TaskDataCollections { get; } = collections;

    public override List<BaseTaskData> GetTasks()
    {
        var tasks = TaskDataCollections[_collectionIDKey.ReadIndex(TaskDataCollections.Count)].GetTasks();
        tasks.RemoveRange(0, _paintIDKey.ReadIndex(tasks.Count));
        return tasks;
    }
}
