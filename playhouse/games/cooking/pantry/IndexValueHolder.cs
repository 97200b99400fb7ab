using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Takes an index and keeps it, to hand it on later.</summary>
public sealed class IndexValueHolder : Component
{
    internal IValueGetter<int> _valueGetter = null!;
    internal readonly SceneEvent<int> _shareHoldedIndex = new();

    private int _currentIndex;

    public void PickUpCurrentIndex() => _currentIndex = _valueGetter.GetValue();

    public void ShareCurrentIndexValue() => _shareHoldedIndex.Raise(_currentIndex);
}
