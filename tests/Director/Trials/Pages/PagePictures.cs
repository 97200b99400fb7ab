/*
 * Pairs a sky colour with a painter for each page, and PagesTrial runs each painter on a fresh,
 * clipped picture. Painters add things from back to front, so the place of a call decides what
 * covers what. Thing makes what can be touched, with a sound. Animal and Ride then go through
 * Enliven, which hangs an animation on that same touch, so they need an object that Thing has
 * made.
 */
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Pages;

/// <summary>What the pages of the picture book show. Places are pixels from the middle of a picture.</summary>
internal static class PagePictures
{
    /// <summary>
    /// The order here is the order of the pages: the index in this list is the page number that the
    /// dots go to. Each read builds a new list.
    /// </summary>
    public static IReadOnlyList<(string Sky, Action<SceneObject> Paint)> All =>
        [("#8fd3f4", Home), ("#ffc98f", Drive), ("#7cc8f0", Voyage), ("#ffb8cb", Flight), ("#a5e6d6", Garden)];

    private static void Home(SceneObject page)
    {
        Thing(page, "sun", (-10, 180), 0.5f, "sparkle");
        Meadow(page);
        Thing(page, "house", (-290, 20), 0.8f, "knock");
        Thing(page, "tree", (345, 20), 0.75f, "rustle");
        // Comes before the animal, so that the raccoon stands on its shadow and not under it.
        Shadow(page, (70, -235), 210);
        Animal(Thing(page, "raccoon", (70, -70), 0.52f, "meadow/giggle"), "wave");
        Thing(page, "mushroom", (-400, -210), 0.45f, "boing");
    }

    private static void Drive(SceneObject page)
    {
        Thing(page, "meadow/cloud", (310, 180), 0.5f, "pop");
        Meadow(page);
        Thing(page, "tree", (-375, 0), 0.6f, "rustle");
        Shadow(page, (20, -222), 520);
        Ride(Thing(page, "car", (20, -50), 0.9f, "horn"), "tiger", "#8fd3f4");
        Thing(page, "flower", (400, -190), 0.55f, "meadow/flower");
    }

    private static void Voyage(SceneObject page)
    {
        Thing(page, "sun", (360, 165), 0.55f, "sparkle");
        Thing(page, "meadow/cloud", (-350, 170), 0.5f, "pop");
        // One row of waves goes behind the boat and one in front, so that the hull seems to sit in
        // the water. Their sways of 30 and -30 move them against each other.
        Waves(page, -150, 30);
        Ride(Thing(page, "transition/boat", (-40, 20), 0.76f, "bell"), "penguin", "#ff9d92");
        Waves(page, -255, -30);
        Animal(Thing(page, "fish", (350, -200), 0.32f, "bubble"), "hop");
    }

    private static void Flight(SceneObject page)
    {
        Backdrop(page, "mountains", -150, (1030, 280));
        Thing(page, "meadow/cloud", (-370, 170), 0.5f, "pop");
        Thing(page, "meadow/cloud", (380, -40), 0.4f, "pop");
        var plane = Thing(page, "plane", (-10, 0), 0.85f, "whoosh");
        Ride(plane, "panda", "#ffd34e");
        var figure = plane.GetBelow<Figure>()!;
        figure.Show("blades.fast");
        figure.Part("propeller").Transform.ScaleYTo(0.92f, 0.07f).Endless(Loop.BackAndForth);
        // Swings the whole plane between 0, the height it was given above, and 24; rider and
        // propeller hang below it and go along.
        plane.Rect.MoveAnchoredYTo(24, 1.6f).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }

    private static void Garden(SceneObject page)
    {
        Backdrop(page, "rainbow", 40, (860, 436));
        Meadow(page);
        Plant(page, "sunflower", (-330, -55), 0.7f, "meadow/flower");
        Plant(page, "tulip", (240, -140), 0.55f, "meadow/flower");
        Plant(page, "bluebell", (390, -90), 0.6f, "bell");
        Shadow(page, (0, -235), 210);
        Animal(Thing(page, "cat", (0, -70), 0.52f, "meadow/giggle"), "cheer");
    }

    private static void Meadow(SceneObject page)
    {
        Backdrop(page, "hills-far", -50, (1200, 238));
        Backdrop(page, "ground", -190, (1030, 230));
    }

    /// <summary>
    /// The picture is 1080 - 2 * 30 = 1020 wide and the waves are 1170, which leaves 75 spare on
    /// each side. A sway must stay below that, or a bare edge slides into view.
    /// </summary>
    private static void Waves(SceneObject page, float y, float sway) =>
        Backdrop(page, "page-waves", y, (1170, 200)).MoveAnchoredXTo(sway, 2).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);

    private static void Shadow(SceneObject page, Vector2 at, float width) =>
        page.Add("Shadow", LayoutRect.At(Alignment.Center, at, (width, 44)), new Image { Sprite = Content.Art("meadow/shadow") });

    private static LayoutRect Backdrop(SceneObject page, string art, float y, Vector2 size) =>
        page.Add(art, LayoutRect.At(Alignment.Center, (0, y), size), new Image { Sprite = Content.Art(art) }).Rect;

    private static SceneObject Thing(SceneObject page, string drawing, Vector2 at, float scale, string sound) =>
        page.Add(drawing, LayoutRect.At(Alignment.Center, at, Content.FigureData(drawing).Size * scale),
            new FigureFrame { Figure = Content.Figure(drawing) }, new TouchReaction { _sound = Content.Sound(sound) });

    /// <summary>Its origin is its foot, which the frame would put in its middle.</summary>
    private static void Plant(SceneObject page, string drawing, Vector2 at, float scale, string sound)
    {
        var frame = Thing(page, drawing, at, scale, sound).Get<FigureFrame>()!;
        // In a frame 300 high the figure goes down by 138, so its foot stands just above the lower
        // edge at 150.
        frame.Figure!.Rect.AnchoredPosition = (0, -0.46f * frame.Rect.Size.Y);
    }

    /// <summary>
    /// Needs a vehicle whose figure has the parts "paint" and "seat". The touch is on the vehicle,
    /// yet it is the rider that waves.
    /// </summary>
    private static void Ride(SceneObject vehicle, string animal, string color)
    {
        var figure = vehicle.GetBelow<Figure>()!;
        var rider = Content.Figure(animal, scale: 0.42f);
        figure.Part("paint").GetBelow<SpriteRenderer>()!.Color = Color.Parse(color);
        figure.Put("seat", rider);
        Enliven(vehicle, rider, "wave");
    }

    private static void Animal(SceneObject thing, string reaction) => Enliven(thing, thing.Get<FigureFrame>()!.Figure!, reaction);

    private static void Enliven(SceneObject thing, SceneObject animal, string reaction)
    {
        var animator = animal.Add(new Animator(AnimatorMachine.Reactions("idle", reaction)));
        thing.Get<TouchReaction>()!._reaction = () => animator.Set(reaction);
    }
}
