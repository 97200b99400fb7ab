namespace Playhouse.Games.Shapes;

/// <summary>What a pool can make.</summary>
public sealed class TemplateContainer : AssetList<Template>
{
    /// <summary>The first one of this name, in whatever case.</summary>
    public Template? Find(string typeName) =>
        _items.Find(template => template.Name.Equals(typeName, StringComparison.OrdinalIgnoreCase));
}
