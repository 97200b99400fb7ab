namespace Stage;

/// <summary>What turns a wheel.</summary>
/// <param name="Speed">Degrees a second; a negative one drives to the right.</param>
/// <param name="MaxTorque">What it can do at most to reach that speed, and to hold it.</param>
public readonly record struct WheelMotor(float Speed, float MaxTorque);
