using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>What one of the games says of a shape that fits.</summary>
public sealed class ShapeDescription : IOwnerId<string>, IComparable<ShapeDescription>
{
    internal List<ShapeDescriptionWords> _Items = [];

    /// <summary>The name of a <see cref="LevelType"/>.</summary>
    public string GameId { get; set; } = "";

    string IOwnerId<string>.Id
    {
        get => GameId;
        set => GameId = value;
    }

    public ShapeDescriptionWords? FindDescriptionWords(string langId) => _Items.Find(words => words.LangId == langId);

    public int CompareTo(ShapeDescription? other) => other == null ? 1 : string.CompareOrdinal(GameId, other.GameId);
}
