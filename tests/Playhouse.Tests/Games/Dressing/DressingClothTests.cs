using Playhouse.Gameplay;
using Playhouse.Games.Dressing;
using Playhouse.Games.MagicSchool;
using Playhouse.Tests.Games.MagicSchool;
using BodyCostume = Playhouse.Games.Dressing.BodyCostume;
using ClothName = Playhouse.Games.Dressing.ClothName;
using ClothType = Playhouse.Games.Dressing.ClothType;
using DressingEvents = Playhouse.Games.Dressing.DressingEvents;
using DressingScroll = Playhouse.Games.Dressing.DressingScroll;
using FaceAttribute = Playhouse.Games.Dressing.FaceAttribute;
using Hat = Playhouse.Games.Dressing.Hat;
using HeroCloth = Playhouse.Games.Dressing.HeroCloth;
using HeroClothSet = Playhouse.Games.Dressing.HeroClothSet;
using SceneName = Playhouse.Games.Dressing.SceneName;
using static Playhouse.Games.Dressing.ClothName;

namespace Playhouse.Tests.Games.Dressing;

public sealed class DressingClothTests : ClothRoomTests<DressingEvents>
{
    private const int Sets = 4;

    [Fact]
    public void The_rings_open_with_the_first_set_and_later_by_chance_with_what_is_worn_left_out()
    {
        Assert.Equal([HatDino, HatStudent, HatMagician], NamesOf(Seen(1)));
        Assert.Equal([FaceAttributeVioletMask, FaceAttributeSuperHeroMask, FaceAttributeGlassesBlue], NamesOf(Seen(2)));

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
        var data = root.Add("Heroes", new DressingHeroesDataContainer()).Get<DressingHeroesDataContainer>()!;
        root.Add("Hub", new DressingEvents { _heroesDataContainer = data });
        root.Add("Rooms", new ScenesManagerDressing { sceneReferences = [new(SceneName.Dressing, clothes), new(SceneName.Menu, hall)] });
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

        ClothSlot AddSlot(int kind)
        {
            var slot = new ClothSlot { slotType = (ClothType)kind };
            slot.slotCollider = ClothRoomTests<DressingEvents>.AddSlot(hero, kind, slot).Get<Collider>()!;
            return slot;
        }
    }

    private protected override void Load(bool isClothes) =>
        ScenesManagerDressing.instance!.LoadScene(isClothes ? SceneName.Dressing : SceneName.Menu);

    private protected override RingCloth<DressingEvents> MakeCloth(int kind, int name) =>
        new DraggableCloth { _clothName = (ClothName)name, _clothType = (ClothType)kind };

    private protected override ClothRing<DressingEvents> MakeRing(SceneObject room, int kind, RingCloth<DressingEvents>[] clothes)
    {
        var all = room.Get<DressingScrollClothSetsContainer>() ?? room.Add(new DressingScrollClothSetsContainer
        {
            _clothSets = [.. Enumerable.Range(0, Sets).Select(_ => new DraggableClothSet())],
        });
        DraggableCloth[] own = [.. clothes.Cast<DraggableCloth>()];
        foreach (var (set, cloth) in all._clothSets.Zip(own))
            _ = kind switch { 1 => set._hatCloth = cloth, 2 => set._faceAttributeCloth = cloth, _ => set._bodyCostumeCloth = cloth };
        _ = kind switch { 1 => all._uniqueHats = own[Sets..], 2 => all._uniqueFaceAttributes = own[Sets..], _ => all._uniqueCostumes = own[Sets..] };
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

    private static IEnumerable<ClothName> NamesOf(params IEnumerable<RingCloth<DressingEvents>> clothes) =>
        clothes.Select(cloth => ((DraggableCloth)cloth).ClothName);

    private static TCloth New<TCloth>(int name) where TCloth : HeroCloth, new()
    {
        var cloth = new TCloth { name = (ClothName)name };
        if (cloth is BodyCostume costume)
            costume.colors = new CostumeColorContainer(Color.White);
        return cloth;
    }
}
