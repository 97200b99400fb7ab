namespace Playhouse.Shell;

/// <summary>One sum of a gate. Its two numbers stay below their maxima; wrong answers reach the sum of these.</summary>
public sealed class ParentGateNumbers(int firstNumberMinValue = 1, int firstNumberMaxValue = 9, int secondNumberMinValue = 1,
    int secondNumberMaxValue = 9)
{
    private readonly int _maxAnswerValue = firstNumberMaxValue + secondNumberMaxValue;

    public int FirstNumber { get; private set; }

    public int SecondNumber { get; private set; }

    public bool IsRightAnswer(int answer) => answer == FirstNumber + SecondNumber;

    /// <summary>Draws a new sum, and answers for it: all different, and one of them right.</summary>
    public int[] GenerateValues(int arrayLength)
    {
        int[] candidates = [.. Enumerable.Range(firstNumberMinValue, _maxAnswerValue - firstNumberMinValue + 1)];
        if (arrayLength < 1 || arrayLength > candidates.Length)
            throw new ArgumentException($"A gate with these numbers needs 1 to {candidates.Length} answers, not {arrayLength}");

        FirstNumber = Chance.Range(firstNumberMinValue, firstNumberMaxValue);
        SecondNumber = Chance.Range(secondNumberMinValue, secondNumberMaxValue);
        var row = candidates.Shuffle()[..arrayLength];
        if (!row.Any(IsRightAnswer))
            row[Chance.Range(0, row.Length)] = FirstNumber + SecondNumber;
        return row;
    }
}
