namespace Playhouse.Games.AnimalMixing;

/// <summary>One group of things to offer in turn, such as all heads, or all animals that swim.</summary>
internal sealed record StackAnimals(Transform animalsContainer)
{
    public DragAnimal[] DragAnimals { get; set; } = [];

    /// <summary>Things that this play has not offered yet.</summary>
    public List<DragAnimal> ListAnimalsStack { get; set; } = [];
}
