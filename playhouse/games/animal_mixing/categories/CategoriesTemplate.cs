namespace Playhouse.Games.AnimalMixing;

/// <summary>Marks the root of a sorting game.</summary>
internal sealed class CategoriesTemplate : Component;
