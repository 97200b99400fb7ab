namespace Playhouse.Games.Shapes;

/// <summary>What is said of a shape that fits, by game and language.</summary>
public sealed class ShapeDescriptions : AssetSortedList<string, ShapeDescription>
{
    /// <summary>Null without this game or this language.</summary>
    public ShapeDescriptionWords? GetDescriptionWords(string gameId, string langId) => this[gameId]?.FindDescriptionWords(langId);
}
