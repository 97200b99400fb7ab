namespace Playhouse.Games.Shapes;

/// <summary>In which order a language names what describes a shape.</summary>
public sealed class ShapeDescriptionWords
{
    internal List<DescriptionWord> _Words = [];

    public string LangId { get; init; } = "";

    public int WordCount => _Words.Count;

    public DescriptionWord Item(int index) => index >= 0 && index < _Words.Count ? _Words[index] : DescriptionWord.None;

    public bool Contains(DescriptionWord word) => _Words.Contains(word);
}
