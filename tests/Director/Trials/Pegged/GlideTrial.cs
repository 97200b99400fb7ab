/*
 * Builds a yard with a row of cards on a rope, a mirror, a night cover and three buttons. The row
 * hangs in a world canvas, where CardRow and the layout group move the cards; the buttons sit in a
 * separate Hud canvas and call Bring, the mirror's Show or Hide, and the cover's Play. The
 * mirror's camera draws into a texture that its own glass canvas shows. Build makes row, mirror
 * and cover before the buttons, whose actions capture them.
 */
using Director.Trials.Pegged;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>
/// Pictures on a washing line close up when one is tapped away, and make room when the green button brings one. The pink button
/// shows it all in a misted mirror, the violet one brings a short night.
/// </summary>
internal sealed class GlideTrial : Trial
{
    private const float RopeHeight = 2.7f;
    private const int FirstCards = 5;
    private const float NightTime = 1.5f;

    private static readonly (float X, float Y, float Size)[] _stars =
    [
        (-780, 360, 90), (-520, 130, 60), (-330, 400, 70), (-760, -170, 70), (-450, -340, 100),
        (120, 440, 50), (430, 330, 100), (790, 400, 60), (700, 30, 80), (420, -260, 60), (760, -370, 90),
    ];

    protected internal override void Build(SceneObject root)
    {
        Yard.Add(root);
        root.Add(Figure("sun", 0.7f), at: (-7.6f, 4.15f)).Add(new TouchReaction { _sound = Sound("sparkle") });
        root.Add(Scenery.Drifting(Yard.Cloud("a", 0.6f, at: (-2.5f, 4.3f)), Yard.Cloud("b", 0.75f, at: (5, 4.1f))));
        Yard.AddPlants(root, 0.55f, ("sunflower", -8.7f, -4.7f), ("tulip", -4.3f, -4.5f), ("bluebell", 4.3f, -4.6f),
            ("tulip", 8.7f, -4.8f));
        Yard.AddAnimal(root, "panda", foot: (-6.1f, -4.9f), size: 0.48f);
        Yard.AddAnimal(root, "tiger", foot: (6.5f, -4.9f), size: 0.48f);
        var row = AddRow(root);
        var mirror = AddMirror(root);

        var hud = root.Add("Hud", new Canvas());
        var cover = Cover();
        // The choice is made at each press, from whether the mirror's object is active at that
        // moment; the last pair of brackets calls the chosen method.
        AddButton(hud, "mirror", x: -220, "magic", () => (mirror.SceneObject.Active ? (Action)mirror.Hide : mirror.Show)());
        AddButton(hud, "plus", x: 0, "swish", row.Bring);
        AddButton(hud, "moon", x: 220, "bell", () =>
        {
            cover.Play(disableEventSystem: true);
            cover.Delay(cover.Stop, NightTime);
        });
        hud.Add(cover.SceneObject);
        cover.Stop();
    }

    private static CardRow AddRow(SceneObject root)
    {
        Yard.AddRope(root, RopeHeight);
        // In the world, where the mirror's camera sees it too.
        var line = root.Add("Line", at: (0, RopeHeight + 0.25f), new Canvas { IsInWorld = true });
        var row = line.Add("Row", LayoutRect.At(Alignment.Top, size: (Screen.Width, 400)), new AnimatedHorizontalLayoutGroup
        {
            time = 0.45f,
            spacing = 30,
            Alignment = Alignment.Top,
            childForceExpandWidth = false,
            childForceExpandHeight = false,
        });
        line.Rect.Size = Vector2.Zero;
        // Cards that fly off move to the line, a parent outside the layout group, so the row can
        // close up without waiting for them. The five first cards stay below CardRow's limit of
        // seven, so none is sent off here.
        var cards = row.Add(new CardRow { _air = line });
        for (var i = 0; i < FirstCards; i++)
            cards.Bring();
        return cards;
    }

    private static Mirror AddMirror(SceneObject root)
    {
        // The same texture is the camera's target and the picture's source, which is how the yard
        // gets onto the glass; the same material goes to the picture and to Mirror.
        var (seen, material) = (new Texture(Screen.Width, Screen.Height), new Material(Mirror.Glass));
        var mirror = root.Add("Mirror");
        mirror.Active = false;
        mirror.Add("Camera", new Camera { Target = seen, Depth = -1 });
        mirror.Add("Glass", new Canvas())
            .Add("Picture", LayoutRect.Fill(), new RawImage { Texture = seen, Material = material, TakesPointers = false });
        return mirror.Add(new Mirror { material = material });
    }

    private static CustomLoadingScreen Cover()
    {
        var cover = new SceneObject("Cover", LayoutRect.Fill(), new UiGroup(), new Image { Color = Color.Parse("#3b3f74") });
        foreach (var (x, y, size) in _stars)
        {
            cover.Add("Star", LayoutRect.At(Alignment.Center, (x, y), (size, size)), new Image { Sprite = Art("star") })
                .Transform.ScaleTo(0.7f, size / 150).Endless(Loop.BackAndForth);
        }
        cover.Add("Moon", LayoutRect.At(Alignment.Center), new Image { Sprite = Art("moon-asleep") });
        return cover.Add(new CustomLoadingScreen());
    }

    /// <summary>
    /// The name serves both the object and its figure: mirror draws button-mirror, so a new button
    /// needs a figure named that way.
    /// </summary>
    private static void AddButton(SceneObject hud, string name, float x, string sound, Action action)
    {
        var button = new Button { Clicked = new SceneEvent(action) };
        button.Clicked.Add(() => Sound(sound).PlayOnce(0.5f));
        hud.Add(name, LayoutRect.At(Alignment.Bottom, (x, 50), (180, 180)), button, new FigureFrame { Figure = Figure($"button-{name}") });
    }
}
