/*
 * Shows the sledge at the top of the track, loaded with Pip, jar and bun, and lets the judges give
 * their marks when its rail is touched. Direct calls PutJudges before it builds the ride, because
 * the rail's tap needs the order that comes back. The parts of the load sit inside the ride, so
 * their places count from it.
 */
namespace Books.PipFetchesTheColours;

/// <summary>The sledge goes down the winding track, and Pip leans into each bend. Three lemmings give their marks.</summary>
internal sealed class Slope : PolarPage
{
    private static readonly (float X, float Y)[] _way =
    [
        (-6.3f, 2.78f), (-3.4f, 3.26f), (0.4f, 3.14f), (3.7f, 2.84f), (5.4f, 2.38f), (5.36f, 1.42f), (3.4f, 0.94f), (0.4f, 0.88f),
        (-2.6f, 0.9f), (-5.1f, 0.56f), (-5.6f, -0.5f), (-3.8f, -1.26f), (-0.6f, -1.46f), (3.2f, -1.36f), (7, -1.5f),
    ];

    protected override void Direct()
    {
        Open();
        var air = Place("Air", (1.5f, 4.2f)).Drift(3, 4);
        PutGull(at: (0, 0), scale: 0.5f, inside: air);
        PutTrees();
        var cheer = PutJudges();

        var ride = Place("Ride", at: _way[0]);
        Put("sledge", scale: 0.36f, inside: ride);
        var pip = PutPip(at: (-0.35f, 0.18f), scale: 0.25f, inside: ride);
        Put("jar", at: (0.25f, 0.42f), scale: 0.3f, inside: ride);
        Put("bun", at: (0.62f, 0.42f), scale: 0.28f, inside: ride);
        var rail = Put("sledge-rail", scale: 0.36f, inside: ride);
        Tap(rail, "whoosh").With(cheer, Laugh(pip));
    }

    private void PutTrees()
    {
        foreach (var (x, y, scale) in ((float, float, float)[])[(-8.6f, 0.9f, 0.62f), (-7.6f, -0.3f, 0.7f), (8.6f, 0.2f, 0.75f), (7.4f, 0.5f, 0.6f)])
        {
            // The pace depends on the place, so the trees sway out of step.
            var tree = Put("tree", at: (x, y), scale: scale).Sway(1.5f, 2.2f + x * 0.03f);
            tree.Answers("rustle", Turn(tree, 7, 0.1f).AndBack());
        }
    }

    /// <summary>Returns how they judge.</summary>
    private Plain PutJudges()
    {
        // Gathers one order per judge, to be played all at once.
        var marks = new List<Order>();
        var names = (string[])["9", "10", "3"];
        foreach (var (i, name) in names.Index())
        {
            // The judges sit at 6, 6.9 and 7.8, and each has one fixed card: 9, 10 and 3 from left
            // to right.
            var x = 6 + 0.9f * i;
            var card = Put("card-" + name, at: (x + 0.3f, -1.2f), scale: 0.6f).Hidden();
            // The card waits hidden at -1.2 and comes up to -0.6, the lemming's own height.
            marks.Add(Together(Show(card, 0.1f), MoveBy(card, 0, 0.6f, 0.3f, Ease.OutQuad)));
            var judge = Put("lemming", at: (x, -0.6f), scale: 0.7f);
            judge.Answers("pop-small", MoveBy(judge, 0, 0.3f, 0.15f).AndBack());
        }
        return Together([.. marks]);
    }
}
