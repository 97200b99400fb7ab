/*
 * Puts together a wide meadow to scroll and zoom in, with bubbles, a print board, an apple tree, a
 * pond and a wardrobe. Build makes the camera, the helpers and the scrolling first, as the things
 * on the meadow are handed the shared Discoveries, which hints at what is still untried. The order
 * in which they are added matters, because hints follow the order of the offers. The full crate is
 * then tied to the cheers of frog and doll, and the buttons and a frame counter are laid over the
 * picture.
 */
using Director.Trials.Blocks;
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// A meadow of building blocks, wider than the picture: a finger draws it along, and two buttons zoom. Bubbles pop, a frog leaps to
/// where it is tapped, and there are prints to stamp, apples to shake from a tree and a doll to dress.
/// </summary>
internal sealed class BlocksTrial : Trial
{
    /// <summary>
    /// The height is twice the half height of the far zoom, 5.4, so zoomed out the camera sees the
    /// meadow from top to bottom. The grass that takes the taps has the same size.
    /// </summary>
    private static readonly Vector2 _size = (32, 10.8f);

    /// <summary>Where play begins: with pond, board and tree in view.</summary>
    private static readonly Vector2 _start = (-4.8f, 0);

    /// <summary>What the camera can be close to, from the left: the pond, the board, the tree, the doll with her clothes.</summary>
    private static readonly float[] _sights = [-8.2f, -3.6f, 1.9f, 8.2f];

    protected internal override IReadOnlyList<string> ArtFolders => ["trials/blocks", "trials/doll", "trials/particles"];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        root.AddMusic("Music", "menu").PlayOnEnable = true;
        root.AddAudioKit(("frog", ["croak-short", "croak-long"]));
        var discoveries = new Discoveries
        {
            _hand = root.AddHand(),
            _narrator = root.AddNarrator("BlocksTrial"),
            _celebration = root.AddCelebration(),
        };
        discoveries._narrator.SpeakFor(discoveries._celebration);

        var meadow = root.Add("Meadow");
        var landscape = meadow.AddBackdrop("blocks-meadow");
        foreach (var cloud in (string[])["cloud-a", "cloud-b", "cloud-c"])
            Drift(landscape.Part(cloud), speed: 0.12f, reach: 12);
        var scroll = meadow.Scrollable(camera, _size);
        // Joined before the first GoTo, so that sky and hills follow that jump as well.
        scroll._placed.Add(AddFarLayers(camera, landscape).Move);
        // From the far end, with the clothes.
        scroll.GoTo(_size / 2);
        // Discoveries gives no hints while the camera pans.
        scroll.PanTo(_start, seconds: 4, delay: 1);
        discoveries._camera = scroll;
        var grass = meadow.Add("Grass", new BoxCollider { Size = _size, IsTrigger = true });
        grass.OnTap(_ => Sound("pop-small").PlayOnce(0.4f));

        AddBubbles(meadow);
        meadow.AddPrintBoard(discoveries);
        // Hints go through the offers in the order they were made, so dragging the meadow is shown
        // before shaking the tree, if both are still to be found.
        discoveries.OfferScrolling(meadow);
        var harvest = meadow.AddAppleTree(discoveries);
        var frog = meadow.AddPond(landscape, grass, discoveries);
        var doll = meadow.AddWardrobe(discoveries);
        // Tied together here because the tree is made before the frog and the doll exist.
        harvest._filled.Add(frog.Cheer);
        harvest._filled.Add(doll.Cheer);

        var hud = root.Add("Hud", new Canvas());
        AddZoom(hud, scroll);
        AddFrameCounter(hud);
        root.Add(Sparkle.Make(camera));
        root.Add(discoveries);
    }

    /// <summary>
    /// Sky and hills each have a coefficient of their own, so they shift differently from the
    /// meadow and from each other when the view moves, which gives depth.
    /// </summary>
    private static ContentScroller AddFarLayers(Camera camera, Figure landscape) => camera.SceneObject.Add(new ContentScroller
    {
        contentDatas =
        [
            new() { _content = landscape.Part("sky").Transform, _lerpCoefficient = 0.5f },
            new() { _content = landscape.Part("hills").Transform, _lerpCoefficient = 0.41f },
        ],
    });

    private static void AddBubbles(SceneObject meadow)
    {
        var air = new ConfigurePositionInBounds { _size = (32, 2.8f) };
        var bubbles = meadow.Add("Bubbles", at: (0, 0.7f), air);
        var droplets = bubbles.Add("Droplets", Droplets()).Get<ParticleEmitter>()!;
        var spawner = bubbles.AddSpawner("Bubble", MakeBubble, prepare: air.ConfigurePosition, comesBackAfter: 3);
        // Has to be joined before Spawn, or the first twelve bubbles would miss their parent.
        // Drift measures from the middle of that parent.
        spawner._onInstantiatedObject.Add(bubbles.Add(new ParentSetter { _parentTransform = bubbles.Transform }).SetParent);
        spawner.Spawn(12);

        SceneObject MakeBubble()
        {
            var spawnable = new SpawnableObject();
            var bubble = new SceneObject("Bubble", new SpriteRenderer { Sprite = Art("soap-bubble") }, spawnable);
            bubble.Transform.Scale = Vector3.One * Chance.Range(0.7f, 1.1f);
            // The reach is one more than half the meadow's width of 32, so a bubble leaves and
            // comes in beyond the ends and doesn't vanish in view.
            Drift(bubble, speed: Chance.Range(0.25f, 0.6f), reach: 17);
            return bubble.OnTap(_ =>
            {
                // Before the reset, while the bubble is still where it was tapped.
                droplets.EmitAt(bubble.Transform.Position, 12);
                Sound("bubble").PlayOnce();
                // Gives the bubble back to the spawner, which brings one back after 3 seconds.
                spawnable.ResetToDefault();
            });
        }
    }

    /// <summary>Lets a thing drift to the right, and come in again at the left.</summary>
    /// <param name="reach">From the middle of its parent to either side.</param>
    private static void Drift(SceneObject thing, float speed, float reach)
    {
        // A lap is twice the reach: with 17, a bubble at speed 0.6 needs 34 / 0.6, or about 57
        // seconds, from one side to the other.
        var lap = new RepeatPositionData { _maxAxisDistance = (reach, 0), _isLocalPosition = true };
        thing.Add(new DirectionMover { _movementData = new MovementData { _speed = speed } }).Begin();
        thing.Add(new ObjectPositionRepeater { _repeatPositionData = lap }).Begin();
    }

    private static ParticleEmitter Droplets() => new()
    {
        Sprites = [Art("drop")],
        Shape = new RoundShape { Size = (1, 1), IsHollow = true },
        PlayOnEnable = false,
        Life = (0.3f, 0.6f),
        Speed = (1, 2.5f),
        Size = (0.2f, 0.45f),
        Force = (0, -6),
        SizeOverLife = Curve.Line((0, 1), (1, 0)),
    };

    private static void AddZoom(SceneObject hud, ScrolledCamera scroll)
    {
        // Half the height of what the camera sees. Close up, all that stands on the meadow is still seen from head to foot.
        const float near = 4.4f, far = 5.4f;
        var zoom = hud.Add(new CameraSizeScaler { _duration = 0.6f });
        var (closer, farther) = (AddButton("Closer", "plus", x: 715), AddButton("Farther", "minus", x: 865));
        closer.Clicked.Add(() => ZoomTo(near));
        farther.Clicked.Add(() => ZoomTo(far));
        // Play begins zoomed out, so there is nothing farther to go to. From then on ZoomTo keeps
        // just one of the two buttons usable.
        farther.Interactable = false;

        Button AddButton(string name, string glass, float x)
        {
            var picture = Figure("button-zoom");
            picture.Get<Figure>()!.Show($"glass.{glass}");
            var button = new Button { Clicked = new SceneEvent(() => Sound("button").PlayOnce()) };
            hud.Add(name, LayoutRect.At(Alignment.Center, (x, 460), (130, 130)), new FigureFrame { Figure = picture }, button);
            return button;
        }

        void ZoomTo(float size)
        {
            (closer.Interactable, farther.Interactable) = (size == far, size == near);
            zoom._targetSize = size;
            zoom.SetScale();
            // With the camera at -5, the board at -3.6 is 1.4 away and the pond at -8.2 is 3.2
            // away, so the board is chosen. Zooming out keeps the place where the camera is.
            var nearest = _sights.MinBy(sight => MathF.Abs(sight - scroll.Transform.Position.X));
            // Close up, a middle of -0.7 shows the heights from -5.1 to 3.7, which favors the
            // ground, where things stand.
            scroll.GoTo((size == near ? nearest : scroll.Transform.Position.X, -0.7f));
        }
    }

    private static void AddFrameCounter(SceneObject hud)
    {
        // The label lets touches through, so the meadow can still be tapped and dragged beneath
        // it.
        var label = new Label { FontSize = 26, Color = Color.Parse("#2b7fb0"), TakesPointers = false };
        hud.Add("Frames", LayoutRect.At(Alignment.BottomLeft, (20, 14)), label);
        var counter = hud.Add(new FpsCounter());
        var view = hud.Add(new Visualizer { _counter = counter });
        view._currentUpdated.Add(frames => label.Text = $"{frames} fps");
        // Twice a second the loop invokes this action, which has the view read the counter and
        // pass the number on to the label.
        var update = hud.Add(new SimpleAction());
        update._actionInvoked.Add(view.UpdateValues);
        var updates = hud.Add(new LoopedAction { _action = update, _actionData = new ActionData { _duration = 0.5f } });
        // Waits for the start of the scene, and begins the counter before the loop that reads it.
        hud.Add(new StartEventDispatcher())._started.Add(() =>
        {
            counter.Begin();
            updates.BeginAction();
        });
    }
}
