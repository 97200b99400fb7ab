namespace Playhouse.Books;

/// <summary>Leads from an exit of its owner to an entry of another action.</summary>
public sealed class Relation
{
    internal int actionId;
    internal BaseAction? action;
    internal string? inPoint;
    internal string? exitPoint;
}
