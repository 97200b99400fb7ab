namespace Playhouse.Games.MagicSchool;

/// <summary>One way in which fruits lie on the table. While it is on show, it gives them their patterns.</summary>
public sealed class PotionsFruitSetter : Component
{
    /// <summary>The fruits of this layout, at least as many as a potion may need.</summary>
    internal PotionsFruit[] _fruitsArray = [];

    internal Dictionary<PatternType, Sprite> _patterns = [];

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<SetTargetPatternSignal>(), SetFruitsRandomly);

    /// <summary>Gives the pattern to this many fruits, anywhere on the table, and any of the other patterns to the rest.</summary>
    public void SetFruitsRandomly(PatternType pattern, int count)
    {
        Chance.Shuffle(_fruitsArray);
        for (var i = 0; i < _fruitsArray.Length; i++)
        {
            if (i < count)
                GetRightPattern(pattern, i);
            else
                GetRandomWrongPatterns(pattern, i);
        }
    }

    private void GetRightPattern(PatternType pattern, int index)
    {
        // One that joins several shows its first.
        var shown = Array.Find(Enum.GetValues<PatternType>(), single => single != PatternType.nothing && pattern.HasFlag(single));
        _fruitsArray[index].patternType = pattern;
        _fruitsArray[index].SetUpFruit(_patterns[shown]);
    }

    private void GetRandomWrongPatterns(PatternType pattern, int index)
    {
        var wrong = Array.FindAll(Enum.GetValues<PatternType>(), other => other != PatternType.nothing && !pattern.HasFlag(other));
        var drawn = wrong[Chance.Range(0, wrong.Length)];
        _fruitsArray[index].patternType = drawn;
        _fruitsArray[index].SetUpFruit(_patterns[drawn]);
    }
}
