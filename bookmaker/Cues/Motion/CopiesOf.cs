/*
 * Points the player at a passage to copy, lets the passage's end destroy the copies, and has Check
 * refuse cues of a kind that can't be copied.
 */
namespace Bookmaker;

/// <summary>Each start copies the things of a passage and plays it with them. They go when it is over.</summary>
public sealed class CopiesOf : Cue
{
    /// <summary>What the player can copy.</summary>
    private static readonly string[] _kinds =
    [
        "Component", "ComponentIn", "ComponentOut", "Particle", "Transform", "HideShow", "Sender", "Trigger", "Animate", "ToolTip",
        "TimeLine", "Timer", "Random", "TapTween", "SetParent", "Condition", "Tunnel", "Dispatcher", "Audio", "Drag", "DragPath",
    ];

    private readonly Chain _passage;

    internal CopiesOf(Page page, Chain passage) : base(page, "InstantiateGroup")
    {
        _passage = passage;
        // The passage is reached through the "action" reference and not by a connected order, so
        // it is marked as called here.
        passage.IsCalled = true;
        this.Set("action", Reference.To(passage));
        passage.Connect("Complete", [Entry("Destroy")]);
    }

    internal override IEnumerable<string> Entries => ["Start", "Stop", "Destroy"];
    internal override bool BeginsByItself => false;

    internal override void Check()
    {
        base.Check();
        // Looks at the passage and at the cues nested in it to any depth. A Chain that holds an
        // AllOf fails, because that brings a Counter.
        if (Inside(_passage).FirstOrDefault(cue => !_kinds.Contains(cue.Kind)) is { } other)
            throw Page.Fault($"copies can't do what \"{other.Kind}\" does: leave it out of the passage, and start it beside them");
    }

    private static IEnumerable<Cue> Inside(Cue cue) => cue.Inner.SelectMany(Inside).Prepend(cue);
}
