namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public abstract class AssetList<TItem> : Configuration
{
    internal List<TItem> _items = [];

    public int Count => _items.Count;

    public TItem? this[int index] => index >= 0 && index < _items.Count ? _items[index] : default;
}
