namespace Books;

/// <summary>The buttons above every page: home, title, arrows, and a panel with a switch for each kind of sound.</summary>
/// <param name="title">Opens the book's main menu.</param>
internal class Hud(Does title) : HudPage
{
    private static readonly (string Switch, string Tag, float X)[] _switches =
        [("voice", "narration", -1.4f), ("music", "music", 0), ("effects", "SoundFX", 1.4f)];

    protected override void Direct()
    {
        Button("home", Does.LeaveBook, at: (-8.5f, 4.35f), active: "home-pressed", anchored: true);
        var contents = Button("title", title, at: (8.5f, 4.35f), active: "title-pressed", anchored: true);
        Button("arrow-previous", Does.PreviousPage, at: (-8.55f, -4.2f), active: "arrow-previous-pressed", anchored: true);
        var next = Button("arrow-next", Does.NextPage, at: (8.55f, -4.2f), active: "arrow-next-pressed", anchored: true);

        // The last page has no next one: its book puts a button there to read again. What is printed on a table can't move.
        var onward = IsVisible(next).Yes(Pulse(next));
        AfterRest(20, pause: 7, Book.LiesOnTable ? onward.No(Pulse(contents)) : onward);

        // Only their handles hang into the picture, until they are pulled.
        var pages = Button("pages", Does.SlideOut(0, -2.17f), at: (-0.45f, 5.9f), anchored: true);
        PutPages("page-frame", at: (0, 0.81f), width: 12.9f, size: (3.24f, 1.35f), gap: 0.14f, inside: pages);

        // Beside the title's button, which may beckon, and above what is printed in a book on a table.
        var panel = Button("panel", Does.SlideOut(0, -1.97f), at: (5.18f, 5.9f), anchored: true);
        foreach (var (name, tag, x) in _switches)
            Button(name, Does.Switch(tag), at: (x, 0.74f), active: name + "-off", inside: panel);
    }

    private Motion Pulse(Thing button)
    {
        var second = Resize(button, 1.2f, 0.3f).AndBack();
        return Resize(button, 1.2f, 0.3f).AndBack().Then(second);
    }
}
