namespace Playhouse.Games.ColoringByTask;

/// <summary>The two numbers of a sum or a difference.</summary>
internal sealed class Exercise(int first, int second, bool isUsed = false)
{
    public int First { get; private set; } = first;

    public int Second { get; private set; } = second;

    public bool IsUsed { get; set; } = isUsed;

    /// <summary>Puts the second number first, half of the time.</summary>
    public void TrySwap()
    {
        if (Chance.Half())
            (First, Second) = (Second, First);
    }
}
