namespace Playhouse.Books;

/// <summary>Leads from an exit of its owner to an entry of another action.</summary>
public sealed class Relation(Table record)
{
    internal int actionId = record.Get("action", 0);

    /// <summary>Goes before <see cref="actionId"/>, where a copy stands in for the action of the book.</summary>
    internal BaseAction? action;

    internal string? inPoint = record["in"] as string;
    internal string? exitPoint = record["out"] as string;

    /// <summary>A second one, which leads to this very action.</summary>
    internal Relation CopyTo(BaseAction? target)
    {
        var copy = (Relation)MemberwiseClone();
        copy.action = target;
        return copy;
    }

    /// <summary>Null when the book has no such action.</summary>
    internal BaseAction? TargetIn(Project project) => action ?? project.Find<BaseAction>(actionId);
}
