using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a filter tell whether a picture of the row was painted before.</summary>
internal sealed class PaintingConditionPrefsSetter : Component, IAction
{
    internal PrefsFilter _prefsFilter = null!;
    internal SelectCollection _selectCollection = null!;

    /// <summary>Takes the filter of its own object, and the picture of the one above.</summary>
    public void Set()
    {
        _prefsFilter = Get<PrefsFilter>()!;
        _selectCollection = SceneObject.Parent!.Get<SelectCollection>()!;
    }

    public void DoAction() => _prefsFilter.CachePrefNameByString(_selectCollection.GetName());
}
