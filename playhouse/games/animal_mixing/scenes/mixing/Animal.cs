using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>One thing to drag in a mixing game. Its shadow and its call are named after its drawing.</summary>
/// <param name="BubbleScale">At which it fits into a bubble.</param>
/// <param name="Living">What it does all the time in its place.</param>
/// <param name="Greeting">What it does to its call.</param>
internal sealed record Animal(string Drawing, SideAnimal Side, Vector2 At, float BubbleScale, Clip Living, Clip Greeting)
{
    /// <summary>Units a second at which it crosses the picture, below 0 to the left; 0 for one that stays.</summary>
    public float Speed { get; init; }

    /// <summary>Where the wave lies, counted from one that swims on the surface.</summary>
    public Vector2? Wave { get; init; }
}
