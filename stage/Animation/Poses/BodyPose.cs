/*
 * Moves a part's rest position the way the body's stretch, turn and shift would move it.
 * Pose.Apply hands the body's numbers to Set before any part asks Carry.
 */
namespace Stage;

/// <summary>Carries along what hangs on a figure's body: head and arms stay on their shoulders when it leans or breathes.</summary>
internal sealed class BodyPose(PosePart body)
{
    private float _turn;
    private Vector2 _along = new(1, 0);
    private Vector2 _offset;
    private Vector2 _scale = new(1, 1);

    public void Set(ReadOnlySpan<float> values)
    {
        _offset = new(values[(int)PoseChannel.X], values[(int)PoseChannel.Y]);
        _scale = new(values[(int)PoseChannel.ScaleX], values[(int)PoseChannel.ScaleY]);
        if (_turn == values[(int)PoseChannel.Turn])
            return;
        _turn = values[(int)PoseChannel.Turn];
        var (sin, cos) = MathF.SinCos(_turn * Calc.ToRadians);
        _along = new(cos, sin);
    }

    /// <summary>
    /// Stretches first, then turns about the body's rest position: at a turn of 90, a place one
    /// unit above it lands one unit to its left.
    /// </summary>
    public Vector3 Carry(Vector3 place)
    {
        var x = (place.X - body.RestPosition.X) * _scale.X;
        var y = (place.Y - body.RestPosition.Y) * _scale.Y;
        return new(
            body.RestPosition.X + _offset.X + x * _along.X - y * _along.Y,
            body.RestPosition.Y + _offset.Y + x * _along.Y + y * _along.X,
            place.Z);
    }
}
