/*
 * Follows two heroes through picking, dressing, changing rooms and being touched. The constructor
 * builds the hub, the room loader and both heroes, then enters the menu, so every test starts
 * there with nobody picked. Tests act through the hub's events and the signals, and read the
 * result from active child objects, colors, animator layers and the saved cloth sets. The hub
 * holds one current moving cloth, which has to be set before an event about it is raised.
 */
using Playhouse.Games.Dressing;
using static Playhouse.Games.Dressing.ClothName;

namespace Playhouse.Tests.Games.Dressing;

/// <summary>Raccoon and cat without a drawing, in two empty rooms. Each has a hat and a costume.</summary>
public sealed class DressingHeroesTests : GameTests
{
    /// <summary>
    /// No z is given, so it is 0. AddHero hands this place to each hero, and the room test expects
    /// the picked one there.
    /// </summary>
    private static readonly Vector3 _dressingPlace = (6, -4);

    private readonly DressingHero _raccoon;
    private readonly DressingHero _cat;
    /// <summary>
    /// The order matters: tests read the raccoon's saved clothes at index 0 and the cat's at index
    /// 1.
    /// </summary>
    private readonly DressingHeroesDataContainer _data = new()
    {
        _data = [new DressingHeroData { _heroName = HeroName.Raccoon }, new DressingHeroData { _heroName = HeroName.Cat }],
    };

    public DressingHeroesTests()
    {
        Running.Start("Room A");
        var root = Scenes.Active.Root;
        // The hub and the room loader come before the heroes, and the menu is loaded last, when
        // both heroes are in the scene.
        root.Add("Hub", _data, new DressingEvents { _heroesDataContainer = _data });
        root.Add("Rooms", new ScenesManagerDressing { sceneReferences = [RoomOf(SceneName.Menu), RoomOf(SceneName.Dressing)] });
        _raccoon = AddHero(HeroName.Raccoon);
        _cat = AddHero(HeroName.Cat);
        GoTo(SceneName.Menu);
    }

    private static DressingEvents Hub => DressingEvents.instance!;

    [Fact]
    public void Only_the_picked_hero_is_dressed_and_the_first_one_until_the_child_picks()
    {
        var answers = new List<string>();
        Hub.DropSuccess.Add(() => answers.Add("on"));
        Hub.DropFail.Add(() => answers.Add("missed"));

        // Nobody has been picked yet, so this goes to the raccoon, the first hero. The depth of -2
        // must not make the drop miss.
        Drop(HatCrown, ClothType.Hat, at: (0, 1, -2));
        Signals.Get<UpdateHeroSignal>().Dispatch(HeroName.Cat);
        Drop(HatCrown, ClothType.Hat, at: (0, 1));
        // The reach is 4 high around a hero at the origin, so it ends at y = 2. A drop at 9 misses
        // and one at 1 hits.
        Drop(BodyCostumeSanta, ClothType.BodyCostume, at: (0, 9));
        Drop(BodyCostumeSanta, ClothType.BodyCostume, at: (0, 1));

        Assert.Equal(["on", "on", "missed", "on"], answers);
        // "Default" is the piece of the default costume. The raccoon still wears it under the hat,
        // while on the cat the Santa costume has taken its place.
        Assert.Equal(["Default", "HatCrown"], ShownOn(_raccoon));
        Assert.Equal(["HatCrown", "BodyCostumeSanta"], ShownOn(_cat));
        Assert.True(_data.Data[1].ClothSet.HasClothByName(BodyCostumeSanta));
        Assert.False(_data.Data[0].ClothSet.HasClothByName(BodyCostumeSanta));
    }

    [Fact]
    public void A_costume_colors_eyes_and_limbs_until_it_is_taken_off()
    {
        var limbs = _raccoon._costumeRendererContainer;
        Drop(BodyCostumeSanta, ClothType.BodyCostume, at: (0, 1));
        Assert.Equal((Color.Black, Color.Black), (limbs._armRenderers[0].Color, limbs._eyeRenderers[0].Color));
        // A hat put on in between must leave the costume's colors alone and stay on when the
        // costume goes.
        Drop(HatCrown, ClothType.Hat, at: (0, 1));

        // MoveStartAppliedObject carries no argument, so the hub has to know the cloth beforehand.
        // Picking up the worn costume brings back the default one, with its white colors and its
        // piece.
        Hub.SetCurrentMovingCloth(new DraggableCloth { _clothName = BodyCostumeSanta, _clothType = ClothType.BodyCostume });
        Hub.MoveStartAppliedObject.Raise();

        Assert.Equal((Color.White, Color.White), (limbs._armRenderers[0].Color, limbs._eyeRenderers[0].Color));
        Assert.Equal(["Default", "HatCrown"], ShownOn(_raccoon));
    }

    [Fact]
    public void In_the_dressing_room_the_picked_hero_stands_alone_and_begins_anew()
    {
        // Picking a hero makes it jump. The frame after it lets the animator act on the trigger.
        Signals.Get<UpdateHeroSignal>().Dispatch(HeroName.Cat);
        Running.Frame();
        Assert.Equal(("Reset", "Jump"), (StateOf(_raccoon), StateOf(_cat)));

        GoTo(SceneName.Dressing);
        Assert.Equal((false, true), (_raccoon.SceneObject.Active, _cat.SceneObject.Active));
        Assert.Equal(_dressingPlace, _cat.Transform.Position);
        Assert.Equal("Reset", StateOf(_cat));
        // Layer 0 belongs to the menu and layer 1 to dressing, so their weights change places with
        // the room.
        Assert.Equal([0, 1], _cat.Get<Animator>()!.Layers.Take(2).Select(layer => layer.Weight));

        GoTo(SceneName.Menu);
        Assert.Equal((true, true), (_raccoon.SceneObject.Active, _cat.SceneObject.Active));
        Assert.Equal(Vector3.Zero, _cat.Transform.Position);
        Assert.Equal([1, 0], _cat.Get<Animator>()!.Layers.Take(2).Select(layer => layer.Weight));
    }

    [Theory]
    [InlineData("Idle", true)]
    [InlineData("Bored", true)]
    [InlineData("Jump", false)]
    public void A_touch_counts_while_a_hero_has_time(string state, bool counts)
    {
        var animator = _raccoon.Get<Animator>()!;
        // Layer 2 holds the answers, and its state decides whether the hero has time. No
        // transition of this animator uses up "Tap" and no frame is played, so GetBool still shows
        // whether the touch was accepted.
        animator.Play(state, layer: 2);
        Signals.Get<SetHeroClickedSignal>().Dispatch();
        Assert.Equal(counts, animator.GetBool("Tap"));
    }

    [Fact]
    public void Eyes_that_are_told_to_look_ahead_do_so_at_once_and_for_good()
    {
        var eye = _raccoon.SceneObject.Add("Eye");
        var pupil = eye.Add("Pupil", new Constraint(eye.Add("Gaze").Transform));
        var eyes = _raccoon.SceneObject.Add(new WatchingEyes { _positionConstraints = [pupil.Get<Constraint>()!] });
        Running.Frame();
        Hub.SetCurrentMovingCloth(new SceneObject("Cloth", new DraggableCloth()).Get<DraggableCloth>()!);
        Hub.MoveStart.Raise();
        Running.Play(0.2f);
        // The eyes must be caught in mid-turn here, so that the signal below has an unfinished
        // movement to stop.
        Assert.InRange(eyes._positionConstraints[0].Weight, 0.05f, 0.95f);

        Signals.Get<WatchingEyesDisableSignal>().Dispatch();
        Running.Play(1);

        Assert.Equal((0, false), (eyes._positionConstraints[0].Weight, eyes._positionConstraints[0].Enabled));
    }

    /// <summary>
    /// Goes through a whole drop as the hub sees it: the cloth becomes the current one, the drop is
    /// raised with its place, and the cloth is cleared again so that none is left over for the next
    /// step. Hit or miss comes back only through DropSuccess and DropFail.
    /// </summary>
    private static void Drop(ClothName name, ClothType type, Vector3 at)
    {
        var cloth = new DraggableCloth { _clothName = name, _clothType = type };
        Hub.SetCurrentMovingCloth(cloth);
        Hub.DropClothAtPosition.Raise((at, cloth));
        Hub.ResetCurrentMovingCloth();
    }

    /// <summary>
    /// Reads the answers layer, index 2, where jumping and being bored take place.
    /// </summary>
    private static string StateOf(DressingHero hero) => hero.Get<Animator>()!.Layers[2].StateName;

    /// <summary>
    /// Lists the visible pieces by name, in the order AddHero added them: default costume, hat,
    /// Santa costume. The limb is left out because it is always there.
    /// </summary>
    private static IEnumerable<string> ShownOn(DressingHero hero) =>
        hero.Transform.Children.Select(part => part.SceneObject)
            .Where(part => part.Name != "Limb" && part.Active).Select(part => part.Name);

    private static SceneReference RoomOf(SceneName name) => new(name, new Template($"{name} room", () => new SceneObject($"{name} room")));

    /// <summary>
    /// Loading takes time, so frames are played until it is over; checks made sooner could still
    /// meet the old room.
    /// </summary>
    private void GoTo(SceneName room)
    {
        ScenesManagerDressing.instance!.LoadScene(room);
        PlayUntil(() => !ScenesManagerDressing.instance!.IsLoading);
    }

    private static DressingHero AddHero(HeroName name)
    {
        // States form layer 0, and the two layers above it are 1 for dressing and 2 for answers.
        // The layer numbers given to HeroAnimator and AnimatorLayerSwitcher below must match this
        // order.
        var animator = new Animator(new AnimatorMachine
        {
            Parameters = [Parameter.Trigger("Jump"), Parameter.Trigger("Bored"), Parameter.Trigger("Tap")],
            States = ["Reset"],
            Above = [new("Dressing", "Reset"), new("Answers", "Reset", "Idle", "Bored", "Jump") { FromAny = [new("Jump", "Jump")] }],
        });
        var identifier = new HeroIdentifier { _heroName = name };
        var hero = new SceneObject($"{name}", animator, identifier);
        var movements = hero.Add(new HeroAnimator { _heroIdentifier = identifier, _animator = animator, _answersLayer = 2 });
        var limb = hero.Add("Limb").Add(new SpriteRenderer());
        // Only the default costume has a piece to show; the default hat and face attribute are
        // names alone.
        var own = new HeroClothSet
        {
            hat = new Hat { name = Default },
            faceAttribute = new FaceAttribute { name = Default },
            bodyCostume = Costume(Default, Color.White),
        };
        hero.Add(new HeroInScene
        {
            _heroIdentifier = identifier,
            _animatorLayerSwitcher = hero.Add(new AnimatorLayerSwitcher
            {
                _animator = animator,
                _heroAnimator = movements,
                menuLayerIds = [0],
                dressingLayerIds = [1, 2],
            }),
            _inMenuScale = Vector3.One,
            _inDressingPosition = _dressingPlace,
            _inDressingScale = Vector3.One,
        });
        // Both slots share this box, which reaches 2 to each side of the hero, so the kind of
        // cloth and not the place decides which slot takes it.
        var reach = hero.Add(new BoxCollider { Size = (4, 4), Enabled = false });
        var dressing = hero.Add(new DressingHero
        {
            _heroIdentifier = identifier,
            _clothesContainer = hero.Add(new ClothesContainer
            {
                hats = [new Hat { name = HatCrown, components = Piece(HatCrown) }],
                bodyCostumes = [Costume(BodyCostumeSanta, Color.Black)],
            }),
            _defaultClothes = own,
            _slots =
            [
                hero.Add(new ClothSlot { slotType = ClothType.Hat, slotCollider = reach }),
                hero.Add(new ClothSlot { slotType = ClothType.BodyCostume, slotCollider = reach }),
            ],
            _costumeRendererContainer = new CostumeRendererContainer { _armRenderers = [limb], _eyeRenderers = [limb] },
        });
        // The hero joins the scene last, once its clothes, slots and layers are wired together.
        Scenes.Active.Root.Add(hero);
        return dressing;

        BodyCostume Costume(ClothName cloth, Color color) =>
            new() { name = cloth, components = Piece(cloth), colors = new CostumeColorContainer(color) };

        // Each piece is a child of the hero that starts hidden, so a test sees it only after the
        // dressing code has switched it on.
        SceneObject[] Piece(ClothName cloth)
        {
            var part = hero.Add($"{cloth}");
            part.Active = false;
            return [part];
        }
    }
}
