/*
 * Stages the main menu: the title, the buttons for reading and leaving, and Ovi below. DirectEgg
 * runs a small scene over and over, in which the egg rolls off the title and Ovi runs after it. It
 * needs Ovi, so she is put first. The other scenes of the book come back here through Does.Open.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>While Ovi looks at a butterfly, her egg rolls off the title.</summary>
internal sealed class Title : ValleyPage
{
    /// <summary>How high the title is, and the way below it.</summary>
    private const float Top = 3.26f, Ground = -4.3f;

    protected internal override PageKind Kind => PageKind.MainMenu;

    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("valley", volume: 0.5f));
        PutVolcano(at: (-4.8f, -0.5f));
        DirectSky();
        Put("gate", at: (1.55f, -3.9f));
        PutTitle("title", at: (1.55f, 2.32f), width: 8, flags: (8.2f, 0.1f), size: 56);

        var readToMe = Button("read-to-me", Does.ReadToMe, at: (0.02f, -0.9f), active: "read-to-me-pressed", scale: 0.92f);
        var readMyself = Button("read-myself", Does.ReadMyself, at: (3.08f, -0.9f), active: "read-myself-pressed", scale: 0.92f);
        Button("home", Does.LeaveBook, at: (-8.5f, 4.35f), active: "home-pressed", anchored: true);
        InviteToRead(readToMe, readMyself);

        var ovi = PutOvi(at: (-5.9f, -4.7f)).Mirrored();
        DirectEgg(ovi);
        PutStone(at: (8, -4.75f), scale: 0.85f);
    }

    /// <summary>It rolls along the title and away. After a while it is back: it wants to do that again.</summary>
    private void DirectEgg(Thing ovi)
    {
        // Start of the roll and end of the last fall, so that each round can follow on the one
        // before.
        Spot start = (-1.8f, Top);
        var egg = Put("egg", at: start, scale: 0.55f);
        egg.Answers("egg-hop", MoveBy(egg, 0, 0.7f, 0.25f, Ease.OutQuad).AndBack());

        // The egg wobbles, rolls along the top, falls at the right end and rolls off with Ovi
        // behind it. The move of zero seconds carries it from there to above the title, from where
        // it drops to its start.
        var away = OneByOne(
            For(0.9f, Turn(egg["egg"], 9, 0.11f).AndBack()),
            Wait(1), Roll(egg, (6.45f, Top), 2.6f, turns: 3),
            Wait(2.6f), Play("slide-whistle-down", volume: 0.5f),
            Move(egg, (6.75f, Ground), 1.1f, Ease.OutBounce),
            Together(Run(ovi), Roll(egg, (10.6f, Ground), 1.3f, turns: 2)),
            Wait(6), Move(egg, (-1.8f, 6), 0), Move(egg, start, 0.9f, Ease.OutBounce).With(Play("egg-hop")));
        Wait(2).Then(away);
        // The steps add up to at most 16.4 seconds. The first round starts after 2 and is over by
        // 18.4, before the next one at 19. Longer steps need a longer interval, or two rounds
        // would move the same egg.
        Every(19, away);
    }

    private void DirectSky()
    {
        PutButterfly(at: (-7.8f, 1.6f));
        var cloud = Put("cloud", at: (-3.9f, 4.2f), scale: 0.8f).Drift(0.8f, 7);
        // The cloud shuts its eyes for two seconds while it is pushed 0.8 to the right and comes
        // back.
        cloud.Answers("swish", Together(Briefly(cloud["eyes.open"], cloud["eyes.closed"], 2), MoveBy(cloud, 0.8f, 0, 0.8f).AndBack()));
    }
}
