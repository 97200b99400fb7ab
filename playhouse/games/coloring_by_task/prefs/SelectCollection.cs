/*
 * Ties a component to one picture by two indices, which it turns into names or, in DoAction, into
 * the holder's selection. The names are looked up at each call, so the holder must be set and both
 * indices must lie within its lists.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Stands for one picture: remembers it as the one to be painted.</summary>
internal sealed class SelectCollection : Component, IAction, IPaintIdHolder
{
    internal ColoringCollectionHolder _coloringCollectionHolder = null!;
    internal int _selectedCollection;
    internal int _selectedPaint;
    internal PrefsKeySelector _paintFormatKey = PrefsKeyData.Painted;

    public int SelectedCollection => _selectedCollection;

    /// <summary>Index within its collection.</summary>
    public int SelectedPaint => _selectedPaint;

    public string SelectedCollectionName => Collection.Name;

    public string SelectedPaintName => Collection.GetTasks()[_selectedPaint].Name;

    private TaskDataCollection Collection => _coloringCollectionHolder.TaskDataCollections[_selectedCollection];

    public void DoAction()
    {
        _coloringCollectionHolder.SelectedCollection = _selectedCollection;
        _coloringCollectionHolder.SelectedPaint = _selectedPaint;
    }

    /// <summary>
    /// With the default key, picture "cow" of collection "farm" gives
    /// "coloring_by_task_painted_farm_cow", the same name that PrefsGameplayIdHolder builds.
    /// </summary>
    public string GetName() => _paintFormatKey.ForPicture(SelectedCollectionName, SelectedPaintName);
}
