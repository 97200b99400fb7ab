namespace Bookmaker;

/// <summary>Reads a text aloud. One text of a page at a time: another one ends it, unless it pauses.</summary>
public sealed class Reading : Cue
{
    internal Reading(Page page) : base(page, "Karaoke")
    {
    }

    /// <summary>Lets somebody else speak, if it is reading.</summary>
    public Order Pause => Entry("Pause");

    /// <summary>Goes on where it was paused.</summary>
    public Order Resume => Entry("Resume");

    internal override IEnumerable<string> Entries => ["Start", "Stop", "Pause", "Resume"];
}
