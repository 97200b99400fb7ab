/*
 * Has a Complete exit only if it was made as one that ends.
 */
namespace Bookmaker;

/// <summary>Lets a swarm fly.</summary>
public sealed class Pouring : Cue
{
    private readonly bool _ends;

    internal Pouring(Page page, bool ends) : base(page, "Particle") => _ends = ends;

    internal override IEnumerable<string> Exits => _ends ? ["Start", "Complete", "Stop"] : ["Start", "Stop"];
}
