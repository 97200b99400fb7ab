namespace Playhouse.Shell;

/// <summary>A question that grown-ups ask, and its answer.</summary>
public sealed class Help(Table data)
{
    internal readonly string? title = data["question"] as string;
    internal readonly string? description = data["answer"] as string;
}
