namespace Stage;

/// <summary>The spring between a wheel and what it carries.</summary>
/// <param name="Frequency">Swings a second; more is harder.</param>
/// <param name="Damping">0 swings on and on, 1 not at all.</param>
/// <param name="Angle">Of the way that the wheel can move, in degrees on the flat of the carrying body.</param>
public readonly record struct Suspension(float Frequency, float Damping, float Angle = 90);
