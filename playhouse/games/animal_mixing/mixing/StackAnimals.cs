namespace Playhouse.Games.AnimalMixing;

/// <summary>All heads, say, or all that swim.</summary>
internal sealed record StackAnimals(Transform animalsContainer)
{
    public DragAnimal[] DragAnimals { get; set; } = [];

    /// <summary>Those that this play has not offered yet.</summary>
    public List<DragAnimal> ListAnimalsStack { get; set; } = [];
}
