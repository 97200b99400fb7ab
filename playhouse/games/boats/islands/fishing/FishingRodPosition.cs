namespace Playhouse.Games.Boats;

/// <summary>Knows the hand in which a hero holds his rod.</summary>
public sealed class FishingRodPosition : Component
{
    internal Transform rodPosition = null!;
}
