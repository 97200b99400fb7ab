/*
 * Shows or hides by its action_type, of which only "hideAndShow" doesn't begin by itself.
 */
namespace Bookmaker;

/// <summary>Shows or hides things.</summary>
public sealed class Fade : Cue
{
    internal Fade(Page page, string type) : base(page, "HideShow") => this.Set("action_type", type);

    internal override bool BeginsByItself => Settings["action_type"] is not "hideAndShow";
}
