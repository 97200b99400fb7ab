/*
 * Builds rings and hoops that the plane passes through. Make and MakeHoop both start with
 * SkyThing.Make and the same narrow opening, and Part then splits the drawing into a back and a
 * front half. The space ring speeds the plane up by a component, the other turbo ring by the type
 * of its item. MakeHoops joins two hoops with crossed teleports.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What the plane flies through, between a half behind it and one before it.</summary>
internal static class Rings
{
    /// <summary>
    /// Narrow and tall, so the ring is felt when the plane is at its opening and not at the outer
    /// edge of the drawing.
    /// </summary>
    private static readonly Vector2 _opening = (0.8f, 3.6f);

    public static SpawnItem Turbo => new(new Template("turbo-ring", static () => Make("turbo-ring")), SpawnItemType.ACCELERATION);

    public static SpawnItem SpaceTurbo => new(new Template("turbo-ring-space", MakeSpaceTurbo)) { triggerName = Hit };

    public static SpawnItem Hoops => new(new Template("Hoops", MakeHoops)) { isLongObject = true };

    /// <summary>
    /// The hit clip begins and ends at scale 1, as the rest clip does, so there is no jump between
    /// them.
    /// </summary>
    private static AnimatorMachine RingMoves { get; } = ReactingToHits(
        Rest(1.6f, Scale(Middle, (0, 1), (0.8f, 1.06f), (1.6f, 1))),
        new Clip("whoosh", 0.9f, Scale(Middle, (0, 1), (0.12f, 1.35f), (0.4f, 0.9f), (0.65f, 1.08f), (0.9f, 1))));

    /// <summary>
    /// The swirl shrinks twice while the hoop swells once. All its motions fit the 2 seconds and
    /// end as they began, which keeps the loop smooth.
    /// </summary>
    private static AnimatorMachine HoopMoves { get; } = ReactingToHits(
        Rest(2, Scale(Middle, (0, 1), (1, 1.05f), (2, 1)),
            Scale("swirl", (0, 1), (0.5f, 0.9f, 0.96f), (1, 1), (1.5f, 0.9f, 0.96f), (2, 1)), Sways("swirl", 2, 3)),
        new Clip("swallows", 0.8f, Scale(Middle, (0, 1), (0.1f, 1.3f, 1.1f), (0.35f, 0.85f, 1.05f), (0.8f, 1))));

    private static SceneObject Make(string drawing)
    {
        var ring = SkyThing.Make(drawing, _opening, RingMoves);
        Part(ring);
        ring.AnswersHits(HeroAnimationType.Happy, "turbo-whoosh");
        return ring;
    }

    private static SceneObject MakeSpaceTurbo()
    {
        var ring = Make("turbo-ring-space");
        ring.Add(new AccelerateTarget());
        return ring;
    }

    /// <summary>Makes two hoops: into one, and out on the far side of the other, in both directions.</summary>
    private static SceneObject MakeHoops()
    {
        var pair = new SceneObject("Hoops");
        var near = pair.Add(MakeHoop("hoop-a", "hoop-in"));
        var far = pair.Add(MakeHoop("hoop-b", "hoop-out"));
        // The hoops come first, because the pair takes the far one's transform, and the teleports
        // last, because they need the exits. Nothing is given a position here; the pair holds the
        // transforms of the far hoop and both exits.
        var exits = pair.Add(new HoopPair
        {
            _far = far.Transform,
            _farExit = pair.Add("Far exit").Transform,
            _nearExit = pair.Add("Near exit").Transform,
        });
        // The exits are crossed: the near hoop leads to the far exit, and the far hoop to the near
        // one. Uncrossed, the plane would come out where it went in.
        near.Add(new Teleport { _to = exits._farExit });
        far.Add(new Teleport { _to = exits._nearExit });
        return pair;
    }

    private static SceneObject MakeHoop(string drawing, string sound)
    {
        var hoop = SkyThing.Make(drawing, _opening, HoopMoves);
        Part(hoop);
        hoop.AnswersHits(HeroAnimationType.Flip, sound);
        return hoop;
    }

    private static void Part(SceneObject ring)
    {
        // An enabled group would sort the whole ring as one, at 150. With it off, the groups of
        // the halves count by themselves, the back at 150 and the front at 250, and the plane fits
        // in between. The drawing must have parts named "back" and "front".
        ring.Get<SortingGroup>()!.Enabled = false;
        var figure = ring.GetBelow<Figure>(Search.All)!;
        figure.Part("back").Add(new SortingGroup { Order = SkyThing.Behind });
        figure.Part("front").Add(new SortingGroup { Order = SkyThing.Before });
    }
}
