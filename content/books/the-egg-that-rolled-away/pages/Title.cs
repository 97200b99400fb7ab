namespace Books.TheEggThatRolledAway;

/// <summary>While Ovi looks at a butterfly, her egg rolls off the title.</summary>
internal sealed class Title : ValleyPage
{
    protected internal override PageKind Kind => PageKind.MainMenu;

    protected override void Direct()
    {
        Backdrop();
        Put("gate", at: (1.55f, -3.9f));
        PutTitle("title", at: (1.55f, 2.5f), width: 8, flags: (8.2f, 0.1f), size: 60);
        var readToMe = Button("read-to-me", Does.ReadToMe, at: (-0.15f, -0.9f), active: "read-to-me-pressed");
        var readMyself = Button("read-myself", Does.ReadMyself, at: (3.25f, -0.9f), active: "read-myself-pressed");
        Button("home", Does.LeaveBook, at: (-8.5f, 4.35f), active: "home-pressed", anchored: true);
        Every(8, Invite(readToMe), Wait(0.5f).Then(Invite(readMyself)));
        PutOvi(at: (-6, -4.7f)).Mirrored();
        Put("egg", at: (0, 3.4f), scale: 0.6f);
    }
}
