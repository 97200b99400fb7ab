namespace Playhouse.Games.Shapes;

/// <summary>The templates of all forms.</summary>
public sealed class FormSettings : AssetList<Template>
{
    /// <summary>Finds a template by its exact name.</summary>
    public Template? GetFormTemplate(string name) => _items.Find(template => template.Name == name);
}
