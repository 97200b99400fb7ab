using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Knows the picture that is being painted, and goes on to the next one of its collection.</summary>
internal sealed class PrefsGameplayIdHolder : Component, IPaintIdHolder
{
    internal ColoringCollectionHolder _coloringCollectionHolder = null!;
    internal PrefsKeySelector _paintFormatKey = PrefsKeyData.Painted;

    private int _paintId;
    private string _collectionName = "";
    private List<BaseTaskData> _tasks = [];

    /// <summary>Takes over what the child has chosen.</summary>
    public void Setup()
    {
        var collection = _coloringCollectionHolder.TaskDataCollections[_coloringCollectionHolder.SelectedCollection];
        _paintId = _coloringCollectionHolder.SelectedPaint;
        _collectionName = collection.Name;
        _tasks = collection.GetTasks();
    }

    /// <summary>Goes on to the next picture. After the last one comes the first.</summary>
    public void SetNextId()
    {
        _paintId = _paintId + 1 < _tasks.Count ? _paintId + 1 : 0;
        _coloringCollectionHolder.SelectedPaint = _paintId;
    }

    public string GetName() => _paintFormatKey.ForPicture(_collectionName, _tasks[_paintId].Name);
}
