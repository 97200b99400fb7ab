/*
 * Moves each cue from the page's list into its own, so it stands in one only, and marks it to
 * begin anyway.
 */
namespace Bookmaker;

/// <summary>Cues that begin together with the page.</summary>
public sealed class Group : Cue
{
    internal Group(Page page, ReadOnlySpan<Cue> cues) : base(page, "Group")
    {
        foreach (var cue in cues)
        {
            page.Cues.Remove(cue);
            Inner.Add(cue.FromTheStart());
        }
    }

    internal override IEnumerable<string> Exits => ["Start", "Stop"];
}
