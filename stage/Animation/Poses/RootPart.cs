namespace Stage;

/// <summary>The figure as one thing, moved about a point on its middle line: its feet or its center.</summary>
/// <param name="pivot">The height of that point.</param>
internal sealed class RootPart(string name, Transform figure, float figureHeight, float pivot) : PosePart(figure, figureHeight)
{
    private readonly float[] _values = Pose.Neutral.ToArray();

    /// <summary>The name that clips call it by.</summary>
    public string Name => name;

    public bool IsStale { get; private set; }

    public override void Write(ReadOnlySpan<float> values, PoseGroups groups, BodyPose? body)
    {
        if ((groups & PoseGroups.Color) != 0)
            Paint(values);
        if ((groups & ~PoseGroups.Color) == 0)
            return;
        for (var i = PoseChannel.X; i <= PoseChannel.ScaleY; i++)
        {
            IsStale |= _values[(int)i] != values[(int)i];
            _values[(int)i] = values[(int)i];
        }
    }

    public Matrix Take()
    {
        IsStale = false;
        var turn = Quaternion.AboutZ(_values[(int)PoseChannel.Turn]);
        var matrix = Matrix.From(Vector3.Zero, turn, new(_values[(int)PoseChannel.ScaleX], _values[(int)PoseChannel.ScaleY], 1));
        matrix.Origin = new Vector3(_values[(int)PoseChannel.X], pivot + _values[(int)PoseChannel.Y]) - matrix.YAxis * pivot;
        return matrix;
    }
}
