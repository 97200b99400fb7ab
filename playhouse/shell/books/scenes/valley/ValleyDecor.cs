/*
 * Sets up the scenery that answers touches, in two groups: AddFarAway for the volcano and cloud,
 * AddAround for what stands or flies on the island. Each thing gets a clip and a sound for a
 * touch, and some get an idle clip for the time between. The clips are static and shared by the
 * things that use them, and they find their parts by name, so a renamed part must be renamed in
 * its clip too. Where something travels by itself and also answers, a parent carries the
 * travelling and the child the answer, so that the two movements add up.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>What answers in the valley beside its dinosaurs and books.</summary>
internal static class ValleyDecor
{
    /// <summary>Over the backdrop, below all that stands in the valley.</summary>
    private const int FarOrder = -12;

    /// <summary>
    /// The puff rises and fades out by 1.3 seconds. At 1.31, while it can't be seen, the stepped
    /// keys put it back at the crater, small, and it grows and fades in again from 1.7. Without
    /// them it would be seen sinking back down as it reappears.
    /// </summary>
    private static readonly Clip _hiccups = new("hiccups", 2.6f,
        Stretch(Whole, (0, 1), (0.1f, 0.93f), (0.24f, 1.07f), (0.44f, 0.98f), (0.6f, 1)),
        Lift("puff", (0.1f, 0), (0.5f, 0.9f), (1.3f, 1.5f), Key.Stepped(1.31f, 0), (2.6f, 0)),
        Scale("puff", (0.1f, 1), (0.5f, 1.7f), (1.3f, 2), Key.Stepped(1.31f, 0.2f), (2.4f, 1)),
        Fade("puff", (0.5f, 1), (1.3f, 0), (1.7f, 0), (2.3f, 1)),
        Show("eyes", (0.08f, "awake"), (2.1f, null)),
        Show("mouth", (0.08f, "open"), (0.9f, null)));

    private static readonly Clip _smokes = new("smokes", 3,
        Scale("puff", ToAndFro(3, 1, 1, 1.18f)), Lift("puff", ToAndFro(3, 1, 0, 0.16f)));

    private static readonly Clip _wakes = new("wakes", 2.4f,
        Stretch(Middle, (0, 1), (0.12f, 0.88f), (0.3f, 1.08f), (0.5f, 1)),
        Lift(Middle, (0, 0), (0.5f, 0.25f), (2.3f, 0)),
        Show("eyes", (0.05f, "open"), (2, null)));

    private static readonly Clip _drifts = new("drifts", 40, Move(Middle, ToAndFro(40, 1, (-1.6f, 0), (1.6f, 0.1f)))) { Loops = true };

    /// <summary>
    /// The last place equals the first, so the loop closes without a jump. The four swings of the
    /// turn take 4 seconds each.
    /// </summary>
    private static readonly Clip _flutters = new("flutters", 16,
        Move(Middle, (0, 0, 0), (2, 0.9f, 0.5f), (4, 1.9f, 0.1f), (6.5f, 2.6f, 0.7f), (9, 1.6f, 1.1f),
            (12, 0.2f, 0.8f), (14, -0.5f, 0.3f), (16, 0, 0)),
        Turn(Middle, ToAndFro(16, 4, -8, 10)))
    { Loops = true };

    /// <summary>
    /// Flapping is the state it rests in, and "loops" is the name that the touch reaction in
    /// AddAround triggers. The loop is a ring 1.4 units high that ends where it began, and its full
    /// turn of 360 degrees looks like none at the end. The wings beat eight times in 1.4 seconds,
    /// about 0.18 seconds a beat instead of 0.4.
    /// </summary>
    private static readonly AnimatorMachine _butterfly = AnimatorMachine.Reactions(
        new("flaps", new Clip("flaps", 0.4f, Scale("wing*", ToAndFro(0.4f, 1, (1, 1), (0.35f, 1)))) { Loops = true }),
        new MachineState("loops", new Clip("loops", 1.4f,
            Move(Middle, (0, 0, 0), (0.35f, 0.8f, 0.7f), (0.7f, 0, 1.4f), (1.05f, -0.8f, 0.7f), (1.4f, 0, 0)),
            Turn(Middle, (0, 0), (1.4f, 360)),
            Scale("wing*", ToAndFro(1.4f, 8, (1, 1), (0.3f, 1))))));

    private static readonly Clip _bends = new("bends", 1.5f,
        Turn("fern", (0, 0), (0.16f, -9), (0.4f, 7), (0.66f, -5), (0.94f, 3), (1.3f, 0)),
        Stretch("fern", (0, 1), (0.16f, 0.9f), (0.4f, 1.06f), (0.7f, 0.98f), (1, 1)));

    private static readonly Clip _sways = new("sways", 3, Turn("fern", ToAndFro(3, 1, 0, 2.5f)));

    /// <summary>
    /// Both changes of look fall into a squash, at 0.1 and just before 2 seconds, which softens the
    /// swap of one picture for the other.
    /// </summary>
    private static readonly Clip _opens = new("opens", 2.2f,
        Stretch(Whole, (0, 1), (0.1f, 0.88f), (0.24f, 1.12f), (0.42f, 0.97f), (0.6f, 1), (1.9f, 1), (2, 0.92f), (2.2f, 1)),
        Show("look", (0.1f, "open"), (1.95f, null)));

    /// <summary>
    /// It opens before it sets off at 0.3 and shuts at 4.2, after it has come home at 4, so it is
    /// never seen walking with its shut look. The four rocking steps fill the way out, from 0.3 to
    /// 1.9.
    /// </summary>
    private static readonly Clip _walks = new("walks", 4.4f,
        Show("look", (0.1f, "open"), (4.2f, null)),
        Move(Whole, (0.3f, 0, 0), (1.9f, 0.9f, 0), (2.4f, 0.9f, 0), (4, 0, 0)),
        Turn(Whole, ToAndFro(1.6f, 4, 0, 3, at: 0.3f)),
        Stretch(Whole, (0, 1), (0.1f, 0.92f), (0.24f, 1.06f), (0.4f, 1), (4.1f, 1), (4.2f, 0.94f), (4.4f, 1)));

    /// <summary>Volcano and cloud.</summary>
    public static void AddFarAway(SceneObject root)
    {
        // One sorting group keeps volcano, bushes and cloud together at a single order against the
        // rest of the valley.
        var far = root.Add("Far away", new SortingGroup { Order = FarOrder });
        far.Add(Content.Figure("volcano", scale: 0.66f), at: Backdrops.PointAt((965, 556)))
            .WithTouchReaction(_hiccups, "volcano-hiccup", idle: _smokes);
        far.Add("Bushes", at: Backdrops.PointAt((965, 546)), new SpriteRenderer { Sprite = Content.Art("valley-bushes") });

        // The drifting moves this parent, so the cloud's own hop when touched starts from wherever
        // it has drifted to.
        var sky = far.Add("Drifting", at: Backdrops.PointAt((1010, 160)), new ClipPlayer { First = _drifts });
        sky.Add(Content.Figure("cloud", scale: 0.8f)).WithTouchReaction(_wakes, "pop-small");
    }

    /// <summary>Ferns, the frog in its lily, the oldest stone, and the butterfly.</summary>
    public static void AddAround(SceneObject island)
    {
        Stand("valley-fern-1", -6, 1130, 0.5f);
        Stand("valley-fern-1", 1926, 1130, 0.5f);
        Stand("valley-fern-2", 300, 826, 0.5f);
        Stand("valley-fern-2", 640, 826, 0.5f);
        Stand("valley-fern-2", 1284, 826, 0.46f);
        Stand("valley-fern-2", 1612, 826, 0.5f);

        AddTwoLooks(island, "lily", "lily-1", "lily-2", 956, 1056, 0.62f).WithTouchReaction(_opens, "river-frog");
        AddTwoLooks(island, "stone", "stone-1", "stone-2", 1400, 1040, 0.56f).WithTouchReaction(_walks, "stone-steps");

        // It flies at a height of 320 but is ordered as if it stood at 1200, lower in the picture
        // than the ferns at 1130.
        var air = island.Add("Flying", at: ValleyScene.At(1230, 320), new SortingGroup { Order = ValleyScene.OrderAt(1200) },
            new ClipPlayer { First = _flutters });
        var butterfly = air.Add(Content.Figure("butterfly", scale: 0.42f));
        butterfly.Add(new Animator(_butterfly));
        butterfly.WithTouchReaction("loops", "sparkle");

        // The y both places a fern and gives its order, so moving one also changes what it
        // overlaps. The outer object keeps place and order while the figure inside it bends.
        void Stand(string fern, float x, float y, float size) => island
            .Add($"Fern{x}", at: ValleyScene.At(x, y), new SortingGroup { Order = ValleyScene.OrderAt(y) })
            .Add(Content.Figure(fern, size)).WithTouchReaction(_bends, "fern-unrolls", idle: _sways);
    }

    /// <summary>
    /// Makes a thing from two pictures, of which only the shut one shows at first. The children's
    /// names are what a clip's Show("look", "open") refers to. The parent is returned so that the
    /// touch reaction moves both pictures as one.
    /// </summary>
    private static SceneObject AddTwoLooks(SceneObject island, string name, string shut, string open, float x, float y, float size)
    {
        var thing = island.Add(name, at: ValleyScene.At(x, y), new SortingGroup { Order = ValleyScene.OrderAt(y) });
        thing.Transform.Scale = (size, size, 1);
        thing.Add("look.shut", new SpriteRenderer { Sprite = Content.Art(shut) });
        thing.Add("look.open", new SpriteRenderer { Sprite = Content.Art(open) }).Active = false;
        return thing;
    }
}
