namespace Playhouse.Games.ColoringByTask;

/// <summary>Chooses the value of the first paint: each once, by chance, before any comes again.</summary>
internal sealed class PaintColorButtonStartValueOccurenceData : Configuration
{
    internal PaintColorButtonValuesData valuesData = null!;

    /// <summary>
    /// Number of values at the end that are never the first paint's, since the others follow it: one less than there are paints.
    /// </summary>
    internal int _lastExcludedValuesNumber = 9;

    private readonly List<ValueOccurence> _valueOccurrences = [];

    public PaintColorButtonValuesData ValuesData => valuesData;

    /// <summary>Index of the first paint's value among all values.</summary>
    public int SelectedValueIndex { get; private set; }

    protected override void OnLoad() => GenerateData();

    public void GenerateData()
    {
        ClearData();
        var values = valuesData.GetValue();
        for (var i = 0; i < values.Length - _lastExcludedValuesNumber; i++)
            _valueOccurrences.Add(new ValueOccurence(i, values[i]));
    }

    public void ClearData() => _valueOccurrences.Clear();

    public void SelectValue()
    {
        Chance.Shuffle(_valueOccurrences);
        if (_valueOccurrences.TrueForAll(static occurence => occurence.IsThresholdReached))
            _valueOccurrences.ForEach(static occurence => occurence.Reset());
        if (_valueOccurrences.Find(static occurence => !occurence.IsThresholdReached) is not { } next)
            return;
        next.IncrementOccurence();
        SelectedValueIndex = next.Index;
    }
}
