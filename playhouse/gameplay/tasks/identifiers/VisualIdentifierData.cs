namespace Playhouse.Gameplay;

/// <summary>An answer that a task spawns, and the numbers that it is known by.</summary>
public class VisualIdentifierData
{
    internal IdentifiersData _identifier;
    internal Template _template;

    public VisualIdentifierData(IdentifiersData identifier, Template template) => (_identifier, _template) = (identifier, template);

    public IdentifiersData Identifier => _identifier;
    public Template Template => _template;
}
