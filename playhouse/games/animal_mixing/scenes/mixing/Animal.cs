using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>One thing to drag in a mixing game. Its shadow and its call are named after its drawing.</summary>
/// <param name="At">Counted from its spot.</param>
/// <param name="BubbleScale">Scale at which the drawing fits into a bubble.</param>
/// <param name="Living">What it does all the time in its place.</param>
/// <param name="Greeting">What it does to its call.</param>
internal sealed record Animal(string Drawing, SideAnimal Side, Vector2 At, float BubbleScale, Clip Living, Clip Greeting)
{
    /// <summary>Scale of the drawing in its place.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Where it stands among the animals of its group, which a child may exchange.</summary>
    public Vector2 Spot { get; init; }

    /// <summary>Schemes for the <see cref="ColorDealer"/>; none for an animal that always looks alike.</summary>
    public string[] Colors { get; init; } = [];

    /// <summary>The lane in which the animal travels; null for one that stays.</summary>
    public Lane? Lane { get; init; }

    /// <summary>Offset of the wave from an animal that swims on the surface; null for all others.</summary>
    public Vector2? Wave { get; init; }
}
