namespace Books.TheEggThatRolledAway;

/// <summary>Cards among which one of the twins hides. Its own feast ends the game.</summary>
internal abstract class TwinCards : MemoryPage
{
    /// <summary>In two rows. When the game is won, both of the twin's cards come alive, and hop for joy.</summary>
    protected void Deal(int columns, string twin)
    {
        Lay(columns, rows: 2, back: "card-back", table: "cards-ground");
        Sounds(turn: "card-turn", found: "right", won: "right");
        var feast = Place("Feast").InLayer(12).Hidden();
        Box("Veil", at: (0, 0), width: 14.2f, height: 10.6f, "#fff6e3", inside: feast).SeeThrough(0.7f);
        Put("cheer-rays", scale: 1.5f, inside: feast).Spin(30);
        var sparks = Swarm.Sparks with { AtOnce = 30, Speed = 6, Seconds = (1.2f, 2.2f), Grows = (1, 0.5f) };
        var stars = PutSwarm("star", at: (0, 0), sparks, scale: 0.5f, inside: feast);
        Thing[] twins =
        [
            Put(twin, at: (-3, -2.7f), scale: 2, inside: feast),
            Put(twin, at: (3, -2.7f), scale: 2, inside: feast).Mirrored(),
        ];
        WhenWon(
            Play("right-big"), Play("twin-giggle"), Show(feast, 0.15f), Pour(stars),
            Together([.. twins.SelectMany(IEnumerable<Order> (one, i) =>
            [
                Change(one["mouth.open"]), Change(one["lids.happy"]),
                Wait(0.2f * i).Then(MoveBy(one, 0, 1.2f, 0.25f, Ease.OutQuad).AndBack().Forever()),
            ])]),
            Wait(1.1f).Then(Play("twin-giggle")), Wait(2.2f).Then(Win()));
        this.ShowNext();
    }
}
