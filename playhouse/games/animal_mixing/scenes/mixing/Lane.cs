namespace Playhouse.Games.AnimalMixing;

/// <summary>The stretch between two x on which an animal goes to and fro, and nobody else.</summary>
/// <param name="Speed">Units a second on average; below 0 it sets out to the left, as it is drawn.</param>
/// <param name="IsFrontal">The animal is seen from the front, and needn't turn round.</param>
internal sealed record Lane(float Left, float Right, float Speed, bool IsFrontal = false);
