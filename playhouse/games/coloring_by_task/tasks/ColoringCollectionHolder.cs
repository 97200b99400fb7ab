using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>All pictures, in collections. Those that are played begin with the one that the child has chosen.</summary>
internal sealed class ColoringCollectionHolder(params IReadOnlyList<TaskDataCollection> collections) : TaskDataCollection
{
    internal PrefsKeySelector _collectionIDKey = PrefsKeyData.Collection;
    internal PrefsKeySelector _paintIDKey = PrefsKeyData.Picture;

    public IReadOnlyList<TaskDataCollection> TaskDataCollections { get; } = collections;

    /// <summary>Index of the collection that the child has chosen. It is remembered.</summary>
    public int SelectedCollection
    {
        get => _collectionIDKey.ReadIndex(TaskDataCollections.Count);
        set => _collectionIDKey.Save(value);
    }

    /// <summary>Index of the chosen picture in that collection. It is remembered.</summary>
    public int SelectedPaint
    {
        get => _paintIDKey.ReadIndex(TaskDataCollections[SelectedCollection].TaskDatas.Count);
        set => _paintIDKey.Save(value);
    }

    public override List<BaseTaskData> GetTasks() => TaskDataCollections[SelectedCollection].GetTasks()[SelectedPaint..];
}
