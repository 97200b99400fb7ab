namespace Playhouse.Games.MagicSchool;

/// <summary>Draws numbers from 0 on by chance, each of them once.</summary>
public sealed class RandomIndex(int length)
{
    private readonly List<int> randomNumbers = [.. Enumerable.Range(0, length)];

    /// <summary>-1 when all are drawn.</summary>
    public int GetRandomIndex()
    {
        if (randomNumbers.Count == 0)
            return -1;
        var place = Chance.Range(0, randomNumbers.Count);
        var number = randomNumbers[place];
        randomNumbers.RemoveAt(place);
        return number;
    }
}
