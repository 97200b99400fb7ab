/*
 * Offers two entries in place of a start, Complete for Won and Close for GivenUp, and does not
 * begin by itself.
 */
namespace Bookmaker;

/// <summary>Closes the window over the page.</summary>
internal sealed class PopupEnd(Page page) : Cue(page, "PopupComplete")
{
    public Order Won => Entry("Complete");

    public Order GivenUp => Entry("Close");

    internal override IEnumerable<string> Entries => ["Complete", "Close"];

    internal override bool BeginsByItself => false;
}
