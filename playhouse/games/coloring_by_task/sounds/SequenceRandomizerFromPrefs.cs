using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Goes round in one shuffled order, which later visits take up where this one ends.</summary>
internal sealed class SequenceRandomizerFromPrefs : Component, IRandomizer
{
    /// <summary>The name under which the order is remembered.</summary>
    internal string _prefsName = "";

    private Queue<int> _objectsIndex = [];
    private int _max = int.MaxValue;

    /// <summary>Reads the order of earlier visits. Call it first.</summary>
    public void Initialize() => _objectsIndex = AutoPrefsProxy.Instance?.GetPrefData<Queue<int>>(_prefsName) ?? [];

    /// <summary>Sets how many there are, and shuffles anew only when the order lacks one of them.</summary>
    public void SetMax(int max)
    {
        if (max <= 0)
            return;
        _max = max;
        var indices = Enumerable.Range(0, max).ToArray();
        if (indices.All(_objectsIndex.Contains))
            return;
        _objectsIndex = new Queue<int>(indices.Shuffle());
        Save();
    }

    public int GetIndex()
    {
        var index = Rotate();
        // There were more of them when the order was made.
        while (index >= _max)
            index = Rotate();
        Save();
        return index;
    }

    private int Rotate()
    {
        var index = _objectsIndex.Dequeue();
        _objectsIndex.Enqueue(index);
        return index;
    }

    private void Save() => AutoPrefsProxy.Instance?.SavePrefData(_prefsName, _objectsIndex);
}
