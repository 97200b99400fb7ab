/*
 * Builds on the shared cloth room base and gives it the dressing game's own parts, then tests the
 * hint hand, the cloths a ring opens with, the signals of a tap and the order of a ring. AddVisit
 * sets up the hub, the room loader and the hero, MakeCloth and MakeRing supply what hangs in a
 * room, and Load changes rooms. Kinds are plain numbers here and are cast to ClothType: 1 is a
 * hat, 2 a face attribute, 3 a body costume.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Dressing;
using Playhouse.Tests.Games.MagicSchool;
using static Playhouse.Games.Dressing.ClothName;
using Cloth = Playhouse.Games.MagicSchool.RingCloth<Playhouse.Games.Dressing.DressingEvents>;
using Ring = Playhouse.Games.MagicSchool.ClothRing<Playhouse.Games.Dressing.DressingEvents>;

namespace Playhouse.Tests.Games.Dressing;

public sealed class DressingClothTests : ClothRoomTests<DressingEvents>
{
    /// <summary>
    /// The first four cloths of each kind go one into each set; the rest of that kind count as
    /// unique.
    /// </summary>
    private const int Sets = 4;

    [Fact]
    public void The_hand_brings_a_cloth_of_the_kind_that_is_due_unless_one_moves()
    {
        var root = Scenes.Active.Root;
        var finger = root.Add(new DressingTutorialVisualization { _hand = root.AddHand() });
        var always = root.Add(new DefaultFilter());
        var kinds = root.Add(new DressingClothTutorialContainer());
        foreach (var kind in Kinds)
            kinds._dressingTutorials.Add(root.Add(new DressingClothTutorial
            {
                _dressingTutorialVisualization = finger,
                _filterBehaviour = always,
                _clothType = (ClothType)kind,
                _scroll = Scenes.Find($"Ring {kind}")!.Get<DressingScroll>()!,
            }));
        var hint = root.Add(new ActivatedDressingTutorial { _dressingTutorialContainer = kinds, _filterBehaviour = always });
        var asksForHint = Bus.GetChannel<DressingTutorialChannel>().GetSignal<DressingTutorialChannel.ShowTutorialSignal>();
        asksForHint.AddListener(hint.TryShowActivatedTutorial);
        Running.Frame();

        // The tutorials are walked in the order the list has after the frame above, which must be
        // the order in which the kinds fall due.
        foreach (var tutorial in kinds._dressingTutorials)
        {
            var kind = (int)tutorial.ClothType;
            asksForHint.Dispatch();
            AssertBrings(finger._hand, kind);
            hint.HideActivatedTutorial();

            // The cloth is still held when the hint is asked for, so the hand must stay unseen.
            // Letting go over the hero then puts the cloth on, and that makes the next kind due
            // for the next pass.
            Running.Carry(At(PlaceOf(kind, 0)), At(OnHero(kind)), seconds: 1);
            asksForHint.Dispatch();
            Running.Play(1);
            Assert.Equal(0, finger._hand.Alpha);
            Running.Release();
            Running.Play(1);
        }
    }

    [Fact]
    public void The_rings_open_with_the_first_set_and_later_by_chance_with_what_is_worn_left_out()
    {
        Assert.Equal([HatDino, HatStudent, HatMagician], NamesOf(Seen(1)));
        Assert.Equal([FaceAttributeVioletMask, FaceAttributeSuperHeroMask, FaceAttributeGlassesBlue], NamesOf(Seen(2)));

        // Place 0 is the middle of the three cloths seen, so this tap puts on HatStudent. It must
        // still be worn after leaving and coming back, while ring 2 then shows three faces that
        // differ from the opening ones.
        Running.Tap(At(PlaceOf(1, 0)));
        Running.Play(1);
        Leave();
        Enter();

        Assert.Equal([HatStudent], NamesOf(Worn(1)!));
        Assert.Equal([FaceAttributeGlassesSpellkid, FaceAttributeGlassesStar, FaceAttributeMustache], NamesOf(Seen(2)));
    }

    [Fact]
    public void A_tap_on_what_is_worn_tickles_the_hero()
    {
        // One list takes both signals, so the test also proves their order and that neither tap
        // sets off both.
        var news = new List<object>();
        Signals.Get<SuccessClothSignal>().AddListener(type => news.Add(type));
        Signals.Get<SetHeroClickedSignal>().AddListener(() => news.Add("tickled"));

        Running.Tap(At(PlaceOf(3, 0)));
        Running.Play(1);
        Running.Tap(At(OnHero(3)));
        Running.Play(1);

        Assert.Equal([ClothType.BodyCostume, "tickled"], news);
        Assert.NotNull(Worn(3));
    }

    /// <summary>
    /// The first item goes to index count / 2 and the others alternate left and right of it: in
    /// "abcde", a lands at 2, b at 1, c at 3, d at 0, e at 4. The turn then puts at index i the
    /// item from i + 2 - 4, wrapped round, so the last two come to the front: "dbace" becomes
    /// "cedba".
    /// </summary>
    [Theory]
    [InlineData("a", "a", "a")]
    [InlineData("abcde", "dbace", "cedba")]
    [InlineData("abcdef", "fdbace", "cefdba")]
    public void A_ring_is_laid_out_from_its_middle_and_turned(string sorted, string laidOut, string turned)
    {
        var ring = sorted.ToList();
        ring.RearrangeFromCenter();
        Assert.Equal(laidOut, string.Concat(ring));
        ring.Rotate(startIndex: 2, number: -4);
        Assert.Equal(turned, string.Concat(ring));
    }

    private protected override void AddVisit(SceneObject root, Template clothes, Template hall)
    {
        var data = root.Add("Heroes").Add(new DressingHeroesDataContainer());
        root.Add("Hub", new DressingEvents { _heroesDataContainer = data });
        root.Add("Rooms", new ScenesManagerDressing { sceneReferences = [new(SceneName.Dressing, clothes), new(SceneName.Menu, hall)] });
        // These pieces serve as both default and current clothes. The two sets are separate
        // objects, so a change of the current set leaves the defaults as they are.
        var own = new HeroClothSet { hat = New<Hat>(1), faceAttribute = New<FaceAttribute>(1), bodyCostume = New<BodyCostume>(1) };
        var hero = new SceneObject("Hero");
        hero.Add(new DressingHero
        {
            _heroIdentifier = hero.Add(new HeroIdentifier()),
            _clothesContainer = hero.Add(new ClothesContainer
            {
                hats = [.. NamesOf(1).Select(New<Hat>)],
                faceAttributes = [.. NamesOf(2).Select(New<FaceAttribute>)],
                bodyCostumes = [.. NamesOf(3).Select(New<BodyCostume>)],
            }),
            _defaultClothes = own,
            _currentClothes = new HeroClothSet { hat = own.hat, faceAttribute = own.faceAttribute, bodyCostume = own.bodyCostume },
            _slots = [.. Kinds.Select(AddSlot)],
        });
        root.Add(hero);

        // The slot is made first and given its collider afterwards, because AddPlace needs the
        // slot itself.
        ClothSlot AddSlot(int kind)
        {
            var slot = new ClothSlot { slotType = (ClothType)kind };
            slot.slotCollider = AddPlace(hero, kind, slot);
            return slot;
        }
    }

    private protected override void Load(bool isClothes) =>
        ScenesManagerDressing.instance!.LoadScene(isClothes ? SceneName.Dressing : SceneName.Menu);

    private protected override Cloth MakeCloth(int kind, int name) =>
        new DraggableCloth { _clothName = (ClothName)name, _clothType = (ClothType)kind };

    private protected override Ring MakeRing(SceneObject room, int kind, Cloth[] clothes)
    {
        // The rings of one room share this container. The first call adds it with four empty sets;
        // later calls find it and fill only the fields of their own kind.
        var all = room.Get<DressingScrollClothSetsContainer>() ?? room.Add(new DressingScrollClothSetsContainer
        {
            _clothSets = [.. Enumerable.Range(0, Sets).Select(_ => new DraggableClothSet())],
        });
        DraggableCloth[] own = [.. clothes.Cast<DraggableCloth>()];
        // Zip stops at the shorter side. With seven cloths, the first four fill sets 0 to 3 and
        // the range below yields the other three; with fewer than four, that range would throw.
        foreach (var (set, cloth) in all._clothSets.Zip(own))
            _ = kind switch { 1 => set._hatCloth = cloth, 2 => set._faceAttributeCloth = cloth, _ => set._bodyCostumeCloth = cloth };
        var others = own[Sets..];
        _ = kind switch { 1 => all._uniqueHats = others, 2 => all._uniqueFaceAttributes = others, _ => all._uniqueCostumes = others };
        return new DressingScroll
        {
            _objectsType = (ClothType)kind,
            _clothSetsContainer = all,
            _initialClothSetter = room.Get<DressingInitialClothSetter>() ?? room.Add(new DressingInitialClothSetter
            {
                _startIndices = [2],
                _randomizer = new SequencedValueRandomizer(),
            }),
        };
    }

    /// <summary>
    /// Through params a caller may pass a single cloth or a whole sequence. The cast throws for a
    /// cloth of another class, but only when the result is read.
    /// </summary>
    private static IEnumerable<ClothName> NamesOf(params IEnumerable<Cloth> clothes) =>
        clothes.Select(cloth => ((DraggableCloth)cloth).ClothName);

    /// <summary>
    /// A body costume gets white colors besides its name; the other kinds need the name alone.
    /// </summary>
    private static TCloth New<TCloth>(int name) where TCloth : HeroCloth, new()
    {
        var cloth = new TCloth { name = (ClothName)name };
        if (cloth is BodyCostume costume)
            costume.colors = new CostumeColorContainer(Color.White);
        return cloth;
    }
}
