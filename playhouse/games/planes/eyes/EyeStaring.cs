namespace Playhouse.Games.Planes;

/// <summary>One of the eyes that look the same way.</summary>
/// <param name="eye">The pupil.</param>
/// <param name="sclera">What it moves on.</param>
public readonly record struct EyeStaring(Transform eye, Transform sclera);
