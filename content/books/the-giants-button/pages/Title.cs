/*
 * Asks how the book shall be read, aloud or by the reader alone, and in which language. Stars keep
 * inviting to the first of the two buttons. A flag speaks its language and then opens this page
 * again, while the figures in the backdrop only answer a touch.
 */
namespace Books.TheGiantsButton;

/// <summary>Two ways to read. The giant's hand looks for the button everywhere but where it is.</summary>
internal sealed class Title : PrintedPage
{
    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        ReadAloud(at: (3.68f, 2.54f), width: 5, size: 84, color: "#c9433f");
        Button("read-to-me", Does.ReadToMe, at: (2.3f, -1.7f));
        Button("read-myself", Does.ReadMyself, at: (5.4f, -1.7f));
        // The last of the twelve stars starts after 0.77 seconds and lives at most 0.9, so a ring
        // is gone long before the next.
        Every(8, Invite(at: (2.06f, -1.7f), radius: 1.36f));
        // The flags are 2 apart, with their middle at 3.75 however many there are: three stand at
        // 1.75, 3.75 and 5.75, a single one at 3.75.
        foreach (var (i, language) in Book.Languages.Index())
            PutFlag(language, x: 3.75f + 2 * i - (Book.Languages.Length - 1));
        Wake("Grey mouse", "mouse-giggle", at: (-3.7f, 1.5f), width: 1.8f, height: 2, Heart);
        Wake("Fawn mouse", "mouse-peep", at: (-0.55f, -2.1f), width: 1.3f, height: 2.2f, Heart);
        Wake("Frog", "frog-croak", at: (-6, -3.7f), width: 2.4f, height: 2.7f, Note);
        Wake("Owlet", "owlet-hoot", at: (-1.3f, -4.3f), width: 1.9f, height: 2, Note);
        Wake("Snail", "snail-squeak", at: (-3.5f, -4.9f), width: 1.5f, height: 1.1f);
        Wake("Bird", "chirp", at: (6.6f, -4.8f), width: 1.5f, height: 1.2f, Note);
        Wake("Hand", "giant-hm", at: (-5.9f, 3.5f), width: 2.9f, height: 4.5f, Heart);
        Wake("Big button", "button-spins", at: (-3.7f, -2), width: 5, height: 5);
    }

    /// <summary>Opens the title anew, since a page has one language.</summary>
    private void PutFlag(string language, float x)
    {
        var (flag, drawings) = this.FlagOf(language);
        // The button has no action of its own, because the title may open only after Speak.
        var button = ButtonByLanguage(flag, Does.Nothing, at: (x, -4.25f), drawings, scale: 1.2f);
        Tap(button, "button").With(Speak(language).Then(GoTo<Title>()));
    }
}
