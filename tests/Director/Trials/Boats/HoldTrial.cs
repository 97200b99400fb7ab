/*
 * Moors every boat model in the air and lets three buttons work on all their holds at once. Moored
 * collects the holds in a list, and each button walks through that list: to fill, to empty or to
 * outline the touch areas. Things are dealt out from toys and food in turn by a counter that the
 * boats share, so neighbors get different ones. The outlines are drawn in world space from the
 * colliders themselves.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>
/// All boats in the air, and what lies in their holds. "tap More" throws another thing into each of them, "tap Less" takes one out,
/// and "tap Areas" shows where a finger lets things go for the hold (blue) and for the raccoon's mouth (red).
/// </summary>
internal sealed class HoldTrial : Trial
{
    private readonly List<DropToBoat> _holds = [];
    /// <summary>
    /// Counts the things thrown into all holds together, not those in one hold, and isn't lowered
    /// when a thing is taken out.
    /// </summary>
    private int _count;

    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
    [
        "boats/water", "boats/hats", "boats/things", "garage/heroes", "shared/figures", "shared/particles",
        .. BoatTemplates.All.Select(model => $"boats/{model.Drawing}"),
    ];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", FleetPlaces.MakeCamera());
        foreach (var (i, model) in BoatTemplates.All.Index())
            root.Add(Moored(model), at: FleetPlaces.Of(i));
        AddButton(root, "More", -3, () => _holds.ForEach(Fill));
        AddButton(root, "Less", 0, () => _holds.ForEach(hold => hold.DropOut((0, 50))));
        AddButton(root, "Areas", 3, () => _holds.ForEach(ShowAreas));
    }

    private SceneObject Moored(BoatModel model)
    {
        var boat = BoatBuilder.Make(model);
        boat.Get<Body>()!.Kind = BodyKind.Static;
        boat.Get<BoatsAnimation>()!.Enabled = false;
        boat.Get<BoatAnimatorSync>()!.Enabled = false;
        var drag = boat.Get<BoatDrag>()!;
        _holds.Add(drag.drop);
        // The hero is still asleep when it is put on the boat, so its drawing order is set from
        // the start event, once it has started.
        var hero = HeroTemplates.Of(model.World).MakeAsleep();
        hero.Add(new StartEventDispatcher())._started.Add(() => hero.Get<Hero>()!.SetOnBoatOrder(true));
        drag.heroPosition.SceneObject.Add(hero);
        return boat;
    }

    private void Fill(DropToBoat hold)
    {
        // Toys come first, then food, and then it begins again. With three boats the first tap
        // deals out things 0, 1 and 2, and the next one goes on with 3.
        Template[] things = [.. LooseThings.Toys, .. LooseThings.Food];
        // The thing appears 2 units above the hold and drops in from there within half a second.
        var thing = things[_count++ % things.Length].Make(hold.Transform.Position + new Vector3(0, 2, 0));
        hold.DropIn(thing.Get<ObjectDrag>()!, withChase: false, dropDuration: 0.5f, jumpPower: 2);
    }

    private static void ShowAreas(DropToBoat hold)
    {
        Outline(hold.Get<Collider>()!, Color.Parse("#2b7fb0"));
        // The raccoon isn't below the hold but beside it, so the search for its mouth begins at
        // the hold's parent. This needs a hero on board.
        Outline(hold.Transform.Parent!.SceneObject.GetBelow<HeroEat>()!.eatCollider, Color.Parse("#c9433f"));
    }

    private static void Outline(Collider area, Color color)
    {
        // The corners go round the box, not crosswise: for a box from (0, 0) to (2, 1) they are
        // (0, 0), (2, 0), (2, 1) and (0, 1).
        var (low, high) = (area.WorldBounds.Min, area.WorldBounds.Max);
        List<Vector3> corners = [low, low with { X = high.X }, high, low with { Y = high.Y }];
        // A polygon's box would show more than is really felt, so its own points are used, brought
        // from local to world space.
        if (area is PolygonCollider shape)
            corners = [.. shape.Points.Select(point => area.Transform.ToWorld(point))];
        // The first corner is repeated at the end to close the line. The outline hangs on the
        // scene's root, as its points are already in world space.
        Scenes.Active.Root.Add("Outline", new LineRenderer
        {
            Points = [.. corners, corners[0]],
            IsInWorld = true,
            Width = 0.05f,
            Color = color,
            Order = 100,
        });
    }

    private static void AddButton(SceneObject root, string name, float x, Action action) => root.Add(name, at: (x, 6.2f),
        new Label { Text = name, FontSize = 16, Color = Color.Parse("#5b4048") },
        new BoxCollider { Size = (1.5f, 0.45f) },
        new TapGesture { Tapped = new SceneEvent(action) });
}
