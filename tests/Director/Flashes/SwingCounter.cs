namespace Director;

/// <summary>Counts how often a value of a film, such as its light, swings up and down in a large part of the picture.</summary>
/// <param name="leastSwing">By how much the value of a point has to rise or fall.</param>
internal sealed class SwingCounter(float leastSwing)
{
    /// <summary>The points of a picture, each way.</summary>
    public const int Columns = 96;
    public const int Rows = 54;

    /// <summary>Pictures within which points turn together.</summary>
    private const int Together = 6;

    /// <summary>A field is what the eye sees sharply: a third of the picture each way. One begins at every fourth point.</summary>
    private const int FieldColumns = Columns / 3;
    private const int FieldRows = Rows / 3;
    private const int FieldStep = 4;

    /// <summary>A quarter of a field.</summary>
    private const int LeastPoints = FieldColumns * FieldRows / 4;

    private readonly Point[] _points = new Point[Columns * Rows];
    private readonly Field[] _fields =
    [
        .. from row in Enumerable.Range(0, (Rows - FieldRows) / FieldStep + 1)
           from column in Enumerable.Range(0, (Columns - FieldColumns) / FieldStep + 1)
           select new Field(row * FieldStep, column * FieldStep),
    ];
    private int _picture;

    /// <summary>The most swings of a field within one second. Up and down are two.</summary>
    public int Most { get; private set; }

    /// <param name="values">Those of the next picture's points, row by row.</param>
    public void Add(ReadOnlySpan<float> values)
    {
        for (var i = 0; i < values.Length; i++)
            Follow(ref _points[i], values[i]);
        foreach (var field in _fields)
            Follow(field);
        _picture++;
    }

    /// <summary>A point turns once it is far enough from the highest or lowest value that it had since it last did.</summary>
    private void Follow(ref Point point, float value)
    {
        if (_picture == 0 || (point.Rises ? value > point.Farthest : value < point.Farthest))
            point.Farthest = value;
        else if (MathF.Abs(value - point.Farthest) >= leastSwing)
            point = new Point(!point.Rises, value, Turned: _picture);
    }

    /// <summary>A field turns with its points. Where something moves through it, as many rise as fall.</summary>
    private void Follow(Field field)
    {
        var balance = 0;
        for (var row = field.Row; row < field.Row + FieldRows; row++)
            foreach (ref readonly var point in _points.AsSpan(row * Columns + field.Column, FieldColumns))
                if (_picture - point.Turned < Together)
                    balance += point.Rises ? 1 : -1;
        if (field.Rises ? balance <= -LeastPoints : balance >= LeastPoints)
        {
            field.Rises = !field.Rises;
            field.Turns.Enqueue(_picture);
        }
        while (field.Turns.TryPeek(out var turn) && turn <= _picture - FlashMeter.PicturesPerSecond)
            field.Turns.Dequeue();
        Most = Math.Max(Most, field.Turns.Count);
    }

    private record struct Point(bool Rises, float Farthest, int Turned);

    private sealed record Field(int Row, int Column)
    {
        public readonly Queue<int> Turns = new();
        public bool Rises;
    }
}
