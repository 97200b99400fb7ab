namespace Playhouse.Books;

/// <summary>Leads from an exit of its owner to an entry of another action.</summary>
public sealed class Relation(Table record)
{
    internal int actionId = record.Get("action", 0);

    /// <summary>Called instead of the action with <see cref="actionId"/>, where a copy stands in for it.</summary>
    internal BaseAction? action;

    internal string? inPoint = record["in"] as string;
    internal string? exitPoint = record["out"] as string;

    /// <summary>A copy of the relation that leads to the given action.</summary>
    internal Relation CopyTo(BaseAction? target)
    {
        var copy = (Relation)MemberwiseClone();
        copy.action = target;
        return copy;
    }

    /// <summary>Null when the book has no such action.</summary>
    internal BaseAction? TargetIn(Project project) => action ?? project.Find<BaseAction>(actionId);
}
