namespace Stage;

/// <summary>How a value is interpolated from one key to the next.</summary>
public enum Interpolation
{
    /// <summary>Through the keys in soft bends; it rests for a moment where it turns back.</summary>
    Smooth,

    Linear,

    /// <summary>Holds until the next key, then jumps.</summary>
    Stepped,

    /// <summary>Arrives and leaves at full speed, as a ball on the ground.</summary>
    Corner,
}
