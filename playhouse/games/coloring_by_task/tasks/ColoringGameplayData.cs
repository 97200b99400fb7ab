using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>A picture to paint: its template, its paints, and the ways to play it.</summary>
internal sealed class ColoringGameplayData : BaseGameplayData
{
    internal PaintColorButtonValueType[] _colorButtonValueTypes = [];
    internal ColoringStrategyCollection _coloringStrategy = null!;

    public IReadOnlyList<PaintColorButtonValueType> ColorButtonValueTypes => _colorButtonValueTypes;

    public Template? MainPictureTemplate { get; private set; }

    /// <summary>The key by which the picture is requested; that of its template, unless another is set.</summary>
    public string MainPictureAsset { get => field ?? MainPictureTemplate?.Key ?? ""; set; }

    /// <summary>Deals the values anew, so only who is about to show the picture may ask.</summary>
    public override T GetVisualizationData<T>()
    {
        ConfigureButton();
        return (T)(object)this;
    }

    /// <summary>Gives the paints successive values, and puts them into another order.</summary>
    public void ConfigureButton()
    {
        var start = _coloringStrategy.SelectedStrategy.StartValueOccurenceData;
        start.SelectValue();
        Chance.Shuffle(_colorButtonValueTypes);
        for (var i = 0; i < _colorButtonValueTypes.Length; i++)
            _colorButtonValueTypes[i].SetPaintColorButtonValue(start.ValuesData.GetValue()[start.SelectedValueIndex + i]);
    }

    /// <summary>The first paint that shares a number with these.</summary>
    public PaintColorButtonValueType? GetPaintButtonDataById(IReadOnlyList<int> identifiers) =>
        Array.Find(_colorButtonValueTypes, paint => paint.IdentifiersData.Compare(identifiers));

    /// <summary>What is written on a zone whose paint has this value.</summary>
    public string GetExerciseByValue(string value) => _coloringStrategy.SelectedStrategy.ExerciseStrategy.GenerateSolutionText(value);

    public void DynamicCreate(PaintColorButtonValueType[] paints, ColoringStrategyCollection strategies, Template picture)
    {
        _colorButtonValueTypes = paints;
        _coloringStrategy = strategies;
        MainPictureTemplate = picture;
    }
}
