namespace Stage;

/// <summary>A row of springs beside each other; what moves one passes on to the next.</summary>
internal sealed class WaterColumns(int count, float width)
{
    // How fast waves run, in units a second; below one column a step, or they would break out.
    private const float Pace = 5;
    private const float Stiffness = 6;
    private const float Damping = 1.5f;

    private readonly float[] _speeds = new float[count];
    private float[] _heights = new float[count];
    private float[] _before = new float[count];

    public int Count => count;

    /// <summary>Above the resting surface.</summary>
    public float this[int column] => _heights[column];

    /// <summary>On its way from the last step but one to the last.</summary>
    public float Shown(int column, float share) => _before[column] + (_heights[column] - _before[column]) * share;

    public float At(float place)
    {
        var column = Calc.Clamp((int)place, 0, count - 2);
        return Calc.Lerp(_heights[column], _heights[column + 1], place - column);
    }

    /// <summary>Raises a wave, highest in the middle; a negative speed presses the water down.</summary>
    public void Push(float place, float reach, float speed)
    {
        for (var i = Math.Max(0, (int)MathF.Ceiling(place - reach)); i < count && i <= place + reach; i++)
            _speeds[i] += speed * (0.5f + 0.5f * MathF.Cos((i - place) / reach * MathF.PI));
    }

    /// <summary>Takes a column along with something that moves through the surface.</summary>
    public void Drag(int column, float speed, float share)
    {
        if (column >= 0 && column < count)
            _speeds[column] += (speed - _speeds[column]) * share;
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
