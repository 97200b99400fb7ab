namespace Bookmaker;

/// <summary>
/// Opens over a page, in a window from -7.2 to 7.2 and -5.4 to 5.4, or over the whole screen. By itself it holds only things and cues; the
/// games derive from it.
/// </summary>
public abstract class PopupPage : Page
{
    protected internal sealed override PageKind Kind => PageKind.Popup;

    protected internal virtual bool IsFullscreen => false;

    /// <summary>
    /// The drawing of a button by which it opens again: four looks of 128 pixels, on the right as it is pressed, below once it was won.
    /// Null for none.
    /// </summary>
    protected internal virtual string? Replay => null;

    /// <summary>What is played in it.</summary>
    internal virtual string Game => "custom";

    /// <summary>Closes it as won.</summary>
    protected internal Order Win() => new PopupEnd(this).Won;

    /// <summary>Closes it as given up.</summary>
    protected internal Order GiveUp() => new PopupEnd(this).GivenUp;

    /// <summary>When its game is won. It stays open then, until it is told to <see cref="Win"/>.</summary>
    protected internal Plain WhenWon(params ReadOnlySpan<Order> orders) =>
        new Plain(this, "CustomComplete", "Start", "Complete", "Stop").Then(orders);

    /// <summary>A child that doesn't win must get out, too.</summary>
    internal void CheckItCloses()
    {
        // Nothing lies around one that fills the screen.
        Page[] pages = IsFullscreen ? [this] : [this, .. Book.AllPages.OfType<PopupHudPage>()];
        if (!pages.Any(HasWayOut))
            throw Fault(IsFullscreen
                ? "nothing closes it: give it a Button that Does.ClosePopup"
                : $"nothing closes it: add new PopupHud() to {Book.GetType().Name}.Pages, or give it a Button that Does.ClosePopup");
    }

    /// <summary>Tells the key by which the player finds a sound.</summary>
    private protected string KeepSound(string sound) => (string)Book.Sound(this, sound)["key"]!;

    private static bool HasWayOut(Page page) =>
        page.Things.SelectMany(thing => thing.Parts().Prepend(thing)).Any(thing => thing.Look is ButtonLook { Does.EndsPopup: true })
        || page.AllCues().SelectMany(cue => cue.Relations).Any(relation => relation.Order is { Cue: PopupEnd, Entry: "Close" });

    internal override void Describe(Table scene)
    {
        scene["popup"] = Game;
        if (IsFullscreen)
            scene["fullscreen"] = true;
        if (Replay is { } button)
            scene["popup-button"] = KeepPicture(button);
    }
}
