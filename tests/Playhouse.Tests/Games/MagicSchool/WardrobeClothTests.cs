using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class WardrobeClothTests : ClothRoomTests<DressingEvents>
{
    [Fact]
    public void A_hint_is_due_after_a_drag_until_something_was_put_on()
    {
        var hints = new List<string>();
        Signals.Get<HideTutorialSignal>().AddListener(() => hints.Add("none"));
        Signals.Get<ShowDelayedTutorialSignal>().AddListener(seconds => hints.Add($"in {seconds}"));

        Running.Drag(At(PlaceOf(1, 0)), At(PlaceOf(1, 1)));
        Running.Play(1);
        Running.Drag(At(PlaceOf(1, 0)), At(OnHero(1)), seconds: 1);

        Assert.Equal(["none", "in 5", "none"], hints);
    }

    [Fact]
    public void The_hand_brings_one_kind_after_the_other_later_once_the_child_knows_how_and_whenever_it_asks()
    {
        var hand = AddHints();
        Running.Play(4);
        Running.Tap("Left 3");
        Running.Play(4.8f);
        Assert.Equal(0, hand.Alpha);
        AssertBrings(hand, kind: 3);

        foreach (var (kind, next) in ((int, int)[])[(3, 2), (1, 2), (2, 3)])
        {
            Running.Tap(At(PlaceOf(kind, 0)));
            Running.Play(9.8f);
            Assert.Equal(0, hand.Alpha);
            AssertBrings(hand, next);
        }

        // While a ring still turns.
        Running.Tap("Left 3");
        Signals.Get<ShowTutorialSignal>().Dispatch();
        Running.Play(0.5f);
        AssertBrings(hand, kind: 3);
    }

    [Fact]
    public void Three_vain_taps_bring_the_hand_between_the_touches()
    {
        var hand = AddHints();
        Running.Tap(At(PlaceOf(1, 0)));
        Running.Play(1);
        for (var tap = 0; tap < 4; tap++)
        {
            Assert.Equal(0, hand.Alpha);
            Running.Tap((10, 10));
            Running.Play(0.9f);
        }
        AssertBrings(hand, kind: 3);
    }

    [Fact]
    public void The_hand_stays_away_while_a_cloth_is_held()
    {
        var hand = AddHints();
        Running.Tap("Left 1");
        Running.Carry(At(PlaceOf(2, 0)), At(PlaceOf(2, 1)));
        Running.Play(7);

        Assert.Equal(0, hand.Alpha);
    }

    [Fact]
    public void Some_clothes_make_the_raccoon_doubt_but_no_more_than_three_of_a_kind()
    {
        Assert.Contains(Kinds, kind => Ring(kind).Any(cloth => cloth.IsSad));
        Assert.All(Kinds, kind => Assert.InRange(Ring(kind).Count(cloth => cloth.IsSad), 0, 3));
    }

    private HintHand AddHints()
    {
        var hand = Scenes.Active.Root.AddHand();
        Scenes.Active.Root.Add(new DressingTutorial
        {
            _hand = hand,
            _rings = [.. Kinds.Select(kind => Scenes.Find($"Ring {kind}")!.Get<DressingScroll>()!)],
        });
        Running.Frame();
        return hand;
    }

    private protected override void AddVisit(SceneObject root, Template clothes, Template hall)
    {
        root.Add("Hub", new DressingEvents());
        var worn = new HeroClothSet { hat = New<Hat>(1), faceAttribute = New<FaceAttribute>(1), bodyCostume = New<BodyCostume>(1) };
        var hero = root.Add("Hero");
        hero.Add(new HeroClothesContainer
        {
            hats = [worn.hat, .. NamesOf(1).Select(New<Hat>)],
            faceAttributes = [worn.faceAttribute, .. NamesOf(2).Select(New<FaceAttribute>)],
            bodyCostumes = [worn.bodyCostume, .. NamesOf(3).Select(New<BodyCostume>)],
        });
        hero.Add(new HeroDressing
        {
            _defaultClothes = new HeroClothSet { hat = worn.hat, faceAttribute = worn.faceAttribute, bodyCostume = worn.bodyCostume },
            _currentClothes = worn,
            _slots = [.. Kinds.Select(AddSlot)],
        });
        root.Add("Rooms", new MSScenesManager { _sceneReferences = [new(SceneName.Dressing, clothes), new(SceneName.Menu, hall)] });

        DressingClothSlot AddSlot(int kind)
        {
            var slot = new DressingClothSlot { slotType = (ClothType)kind };
            slot.slotCollider = AddPlace(hero, kind, slot);
            return slot;
        }
    }

    private protected override void Load(bool isClothes) =>
        MSScenesManager.instance!.LoadScene(isClothes ? SceneName.Dressing : SceneName.Menu);

    private protected override RingCloth<DressingEvents> MakeCloth(int kind, int name) =>
        new DressingDraggableCloth { _clothName = (ClothName)name, _clothType = (ClothType)kind };

    private protected override ClothRing<DressingEvents> MakeRing(SceneObject room, int kind, RingCloth<DressingEvents>[] clothes) =>
        new DressingScroll();

    private static TCloth New<TCloth>(int name) where TCloth : HeroCloth, new()
    {
        var cloth = new TCloth { name = (ClothName)name };
        if (cloth is BodyCostume costume)
            costume.colors = new DressingCostumeColorContainer(Color.White);
        return cloth;
    }
}
