namespace Bookmaker;

/// <summary>Copies of a thing, for fingers that draw with them. The thing itself is never seen.</summary>
public sealed class Copies : Cue
{
    internal Copies(Page page) : base(page, "Instantiate") => this.Set("unique", true);

    /// <summary>Makes one under the finger.</summary>
    internal Order Make => Entry("Return");

    /// <summary>Leads it after the finger.</summary>
    internal Order Lead => Entry("Update");

    /// <summary>Takes it away.</summary>
    internal Order Take => Entry("Destroy");

    internal override IEnumerable<string> Exits => ["Start", "Stop"];
    internal override IEnumerable<string> Entries => ["Start", "Stop", "Return", "Update", "Destroy"];
}
