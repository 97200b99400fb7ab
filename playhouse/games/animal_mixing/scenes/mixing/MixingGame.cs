using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What the mixing games share: three bands to drop on, and at their right three bubbles that offer a thing for each.</summary>
internal abstract class MixingGame(string key) : AnimalGame(key, AnimalGames.MixingScene)
{
    private const float BubbleColumn = 7.75f;
    private const float BubbleSpacing = 3.3f;
    private const float BubbleRadius = 1.5f;
    private const float BubbleScale = 0.714f;

    // The bands begin outside the picture, and end before the bubbles.
    private const float BandsLeft = -10;
    private const float BandsRight = 6;

    // In the end all jump in a wave, once the group that was completed last is back on the ground.
    private const float FinaleDelay = 0.6f;
    private const float FinaleStep = 0.15f;

    /// <summary>Animals that rejoice together. Each group has the same number on each side.</summary>
    protected abstract (Vector2 At, Animal[] Animals)[] Groups { get; }

    /// <summary>The drop zones. They overlap, so that each holds all of its shadows.</summary>
    protected abstract (SideAnimal Side, float Bottom, float Top)[] Bands { get; }

    protected abstract string Tune { get; }

    protected abstract void AddScenery(SceneObject root);

    /// <summary>
    /// Colors of the places that must wait, and of those that are wanted. Both are opaque, so that shadows stay flat where they overlap.
    /// </summary>
    protected abstract (Color Faint, Color Plain) ShadowColors(SideAnimal side);

    /// <summary>Rearranges the groups for each play, in a game that needs it.</summary>
    protected virtual void Arrange(AnimalsSceneController game, AnimalGroup[] groups, PlaceChooser chooser) { }

    /// <summary>The jump for joy of the animals on one side.</summary>
    protected abstract Clip Joy(SideAnimal side);

    protected sealed override void Build(SceneObject root)
    {
        AddScenery(root);
        var stacks = Enum.GetValues<SideAnimal>().Select(side => new StackAnimals(root.Add($"Stack {side}").Transform)).ToArray();
        var game = root.Add(new AnimalsSceneController
        {
            _stackAnimals = stacks,
            _music = Sound(Tune),
            _useCloud = true,
            _veiledTime = MixingStateMachines.VeilTime,
        });
        AnimalGroup[] groups =
            [.. Groups.Select((group, i) => AddGroup(game, group.At, group.Animals, finaleDelay: FinaleDelay + i * FinaleStep))];
        var chooser = game.SceneObject.Add(new PlaceChooser
        {
            _animals = [.. groups.SelectMany(group => group._members).Where(member => !member._animal._isFly)],
        });
        Arrange(game, groups, chooser);
        AddBands(root.Add("Bands"));
        AddBubbles(root);
        AddSounds(game);
        root.AddCheers();
        root.AddHints();
        game.PreviewBegun.Add(AddVeil(root).PlayAniation);
        game.GameCompleted.Add(game.EnableFinalAnimation);
    }

    private AnimalGroup AddGroup(AnimalsSceneController game, Vector2 at, Animal[] animals, float finaleDelay)
    {
        var group = game.SceneObject.Add("Group", at).Add(new AnimalGroup
        {
            _members = [.. animals.Select(animal => AddAnimal(game._stackAnimals[(int)animal.Side].animalsContainer.SceneObject, animal))],
            _jingle = Sound("right-big"),
        });
        group.Gather();
        game.GameCompleted.Add(() => group.RejoiceAfter(finaleDelay));
        return group;
    }

    private AnimalReactions AddAnimal(SceneObject stack, Animal animal)
    {
        var (seat, picture) = (stack.Add("Seat"), Figure(animal.Drawing));
        var floating = new SceneObject("Floating", Sized(picture, animal));
        var onOffer = animal.BubbleScale / animal.Size;
        var drag = seat.AddDraggable(animal.Drawing, animal.At,
            new DragAnimal { _side = animal.Side, _animalsClips = [Sound($"{animal.Drawing}-call")], _onChooseScaleFactor = onOffer },
            floating, reach: BubbleRadius / onOffer, order: SideAnimal.Down - animal.Side);
        if (animal.Lane != null)
            AddShuttle(drag, floating, animal, animal.Lane);
        // Nothing holds back the first turn of these games.
        drag.Appeared.Add(() => drag.Collider.Enabled = true);
        drag.Landed.Add(() => Sound("snap-in").PlayOnce());
        drag.Missed.Add(() => Sound("wrong").PlayOnce());

        var shadow = Props.Shadow(animal.Drawing, Color.White);
        seat.Add(Sized(shadow, animal), animal.At);
        shadow.Add(new Animator(MixingStateMachines.Shadow(ShadowColors(animal.Side))));
        shadow.Add(new AnimalShadow { _animal = drag });

        var stars = drag.SceneObject.Add(Bursts.Stars());
        stars.Active = false;
        picture.Add(new Animator(MixingStateMachines.ForAnimal(animal, Joy(animal.Side))));
        // A box would swing its empty corners into the next lane at every somersault.
        picture.Add<Collider>(animal.Lane == null ? new BoxCollider() : new CircleCollider { Radius = 1 });
        if (animal.Colors.Length > 0)
            stack.GetAbove<ColorDealer>()!.Add(animal.Drawing, animal.Colors, [picture]);
        return picture.Add(new AnimalReactions { _animal = drag, _seat = seat.Transform, _spot = animal.Spot, _stars = stars });
    }

    private static SceneObject Sized(SceneObject picture, Animal animal) =>
        new("Sized", picture) { Transform = { Scale = (animal.Size, animal.Size, 1) } };

    private static void AddShuttle(DragAnimal traveler, SceneObject floating, Animal animal, Lane lane)
    {
        traveler._isFly = true;
        var crossing = traveler.SceneObject.Add(new ShuttleTransport
        {
            directionMove = lane.Speed < 0 ? MoveTransport.DirectionMove.Left : MoveTransport.DirectionMove.Right,
            durationMove = (lane.Right - lane.Left) / MathF.Abs(lane.Speed),
            _ends = (lane.Left, lane.Right),
            _picture = lane.IsFrontal ? null : floating.Transform,
        });
        if (animal.Wave is not { } at)
            return;
        var wave = traveler.SceneObject.Add(Figure("home-wave", animal.Size), at * animal.Size);
        wave.Add(new Animator(MixingStateMachines.Wave));
        crossing.typeTransport = MoveTransport.TypeTransport.Water;
        crossing.point = floating.Transform;
        crossing.wave = wave;
    }

    private void AddBands(SceneObject bands) => bands.Add(new ColliderSwitcher
    {
        _sideColliders2D =
        [
            .. Bands.Select(band =>
                bands.AddZone($"{band.Side}", Rect.Between((BandsLeft, band.Bottom), (BandsRight, band.Top)), isOn: false)),
        ],
    });

    private static void AddBubbles(SceneObject root)
    {
        var column = root.Add("Bubbles");
        column.Add(new PositionSpawnObjects
        {
            point = root.Add("Bubble mark", at: (BubbleColumn, 0)).Transform,
            animateCircles = [.. Enumerable.Range(0, 3).Select(i => AddBubble(column, i))],
        });
    }

    /// <summary>Adds a bubble, which answers a touch while it is empty.</summary>
    private static Animator AddBubble(SceneObject column, int row)
    {
        var bubble = OfferBubble.Add(column, $"Bubble {row}", at: (0, (1 - row) * BubbleSpacing), BubbleScale, "IdleCircle");
        bubble.SceneObject.Find("disc")!.Add(new CircleCollider { Radius = BubbleRadius / BubbleScale });
        bubble.SceneObject.Parent!.Add(new TouchReaction { _movement = MixingStateMachines.Jelly, _sound = Sound("bubble") });
        return bubble;
    }

    private static void AddSounds(AnimalsSceneController game)
    {
        var sounds = game.SceneObject.Add("Sounds");
        sounds.Add(new AnimalsSoundController
        {
            music = sounds.AddMusic("Music"),
            randomSourcePlay = sounds.Add(new SoundSource { Volume = 0.3f }),
        });
        game.PreviewEnded.Add(() => Sound("vanish").PlayOnce());
        game.TurnOffered.Add(() => Sound("pop").PlayOnce());
        // It says what to do as the first things are offered.
        game.Get<Narrator>()!._introductionDelay = 2.6f;
    }

    private static StartFlash AddVeil(SceneObject root) =>
        root.Add("Veil", new SortingGroup { Order = SortingOrders.Celebration }, new Animator(MixingStateMachines.Veil),
            new SceneObject("Light", new SpriteRenderer { Sprite = Art("mix-veil"), Mode = SpriteMode.Sliced, Size = (20, 12) }))
            .Add(new StartFlash());
}
