using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>A spoken word in each language.</summary>
public sealed class ShapeSound : IOwnerId<string>, IComparable<ShapeSound>
{
    internal List<ShapeSoundItem> _Items = [];

    /// <summary>A color, a size or a form; or a color or size before a form, like "red_star".</summary>
    public string Id { get; set; } = "";

    public ShapeSoundItem? GetItem(string langId) => _Items.Find(item => item.LangId == langId);

    public int CompareTo(ShapeSound? other) => other == null ? 1 : string.CompareOrdinal(Id, other.Id);
}
