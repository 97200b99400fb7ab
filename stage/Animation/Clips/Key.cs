namespace Stage;

/// <summary>
/// A keyframe: what a part does at a moment of a clip. Written as <c>(0.5f, 30)</c>, or <c>(0.5f, 0.2f, 0.1f)</c> for x and y.
/// </summary>
public readonly record struct Key(float Time, float X, float Y, Interpolation Interpolation = Interpolation.Smooth)
{
    public static Key Linear(float time, float value) => new(time, value, value, Interpolation.Linear);

    public static Key Stepped(float time, float value) => new(time, value, value, Interpolation.Stepped);

    public static Key Corner(float time, float value) => new(time, value, value, Interpolation.Corner);

    public static implicit operator Key((float Time, float Value) key) => new(key.Time, key.Value, key.Value);
    public static implicit operator Key((float Time, float X, float Y) key) => new(key.Time, key.X, key.Y);
}
