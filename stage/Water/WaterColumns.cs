namespace Stage;

/// <summary>A row of springs beside each other; what moves one passes on to the next.</summary>
internal sealed class WaterColumns(int count, float width)
{
    // How fast waves run, in units a second; below one column a step, or they would break out.
    private const float Pace = 5;
    private const float Stiffness = 6;
    private const float Damping = 1.5f;
    private const float Heaping = 0.3f;

    private readonly float[] _speeds = new float[count];
    private float[] _heights = new float[count];
    private float[] _before = new float[count];

    public int Count => count;

    /// <summary>Above the resting surface, on its way from the last step but one to the last.</summary>
    public float Shown(int column, float share) => _before[column] + (_heights[column] - _before[column]) * share;

    public float At(float place)
    {
        var column = Calc.Clamp((int)place, 0, count - 2);
        return Calc.Lerp(_heights[column], _heights[column + 1], place - column);
    }

    /// <summary>
    /// Brings the water to this speed, most of it in the middle; a negative one presses it down. What rises here sinks on both
    /// sides, so the sea stays as full as it was.
    /// </summary>
    public void Push(float place, float reach, float speed)
    {
        var missing = speed - _speeds[Calc.Clamp((int)MathF.Round(place), 0, count - 1)];
        if (missing * speed <= 0)
            return;
        for (var i = Math.Max(0, (int)MathF.Ceiling(place - 4 * reach)); i < count && i <= place + 4 * reach; i++)
        {
            var way = (i - place) * (i - place) / (reach * reach);
            _speeds[i] += missing * (1 - way) * MathF.Exp(-way / 2);
        }
    }

    /// <summary>
    /// Takes the columns below something along with it, and heaps them up on the side that it moves to. The water for that comes
    /// from both sides.
    /// </summary>
    public void Drag(int first, int last, Vector2 velocity, float share)
    {
        var width = last - first + 1;
        var taken = 0f;
        for (var i = first; i <= last; i++)
        {
            var side = width > 1 ? (i - first) / (width - 1f) * 2 - 1 : 0;
            var change = (velocity.Y + velocity.X * side * Heaping - _speeds[i]) * share;
            _speeds[i] += change;
            taken += change;
        }
        for (var i = 1; i <= width; i++)
        {
            _speeds[Math.Max(0, first - i)] -= taken / (2 * width);
            _speeds[Math.Min(count - 1, last + i)] -= taken / (2 * width);
        }
    }

    public void Step(float seconds)
    {
        (_heights, _before) = (_before, _heights);
        var spread = Pace * Pace / (width * width) * seconds;
        for (var i = 0; i < count; i++)
        {
            var height = _before[i];
            var (left, right) = (_before[Math.Max(0, i - 1)], _before[Math.Min(count - 1, i + 1)]);
            _speeds[i] += (left + right - 2 * height) * spread - (Stiffness * height + Damping * _speeds[i]) * seconds;
            _heights[i] = height + _speeds[i] * seconds;
        }
    }
}
