using Director;
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>
/// Fingers on a room without pictures: three rings of clothes with their arrows at its left, a hero at its right. Wardrobe and dressing
/// game pass the same tests.
/// </summary>
public abstract class ClothRoomTests<T> : GameTests where T : ClothEvents<T>
{
    private const float Distance = 2.6f;

    /// <summary>Seconds in which all that moves comes to its end.</summary>
    private const float Pause = 2.5f;

    private static readonly Vector2 _rings = (-4, 0);
    private static readonly Vector2 _hero = (6, 0);
    private static readonly Vector2 _beside = (2.5f, 5.5f);

    private protected ClothRoomTests()
    {
        Running.Start("Room A");
        var root = Scenes.Active.Root;
        root.Add("Camera", new Camera { Size = 6 });
        AddVisit(root, new Template("Clothes", MakeRoom), new Template("Hall", () => new SceneObject("Hall")));
        Enter();
    }

    private protected static int[] Kinds => [1, 2, 3];

    private static T Events => ClothEvents<T>.instance!;

    /// <summary>All clothes, also those that are hidden, and what the hero wears.</summary>
    private static IEnumerable<RingCloth<T>> Clothes => Scenes.FindAll<RingCloth<T>>(Search.All);

    [Theory]
    [InlineData("drag")]
    [InlineData("tap")]
    [InlineData("slipped tap")]
    public void A_cloth_goes_onto_the_hero_and_the_one_before_it_back(string way)
    {
        foreach (var place in (int[])[-1, 0, 1])
        {
            var cloth = Seen(1)[place + 1];
            if (way == "drag")
                Running.Drag(At(PlaceOf(1, place)), At(OnHero(1)), seconds: 1);
            else if (way == "tap")
                Running.Tap(At(PlaceOf(1, place)));
            else
                Slip(PlaceOf(1, place));
            Running.Play(Pause);

            Assert.Equal(cloth, Worn(1));
            AssertAllIsInPlace();
        }
    }

    [Fact]
    public void What_misses_the_hero_comes_back_into_the_middle_and_until_then_nothing_else_moves()
    {
        var (cloth, other) = (Seen(1)[0], Seen(2)[1]);
        Running.Drag(At(PlaceOf(1, -1)), At(_beside), seconds: 0.5f);
        Running.Tap(At(PlaceOf(2, 0)));
        Running.Tap("Right 2");
        Running.Play(Pause);

        Assert.Equal((cloth, other), (Seen(1)[1], Seen(2)[1]));
        AssertAllIsInPlace();
    }

    [Fact]
    public void A_worn_cloth_is_dragged_off_and_on_again()
    {
        Running.Tap(At(PlaceOf(3, 0)));
        Running.Play(Pause);
        var (cloth, ring) = (Worn(3)!, Ring(3));

        Running.Carry(At(OnHero(3)), At(_beside), seconds: 0.5f);
        Assert.False(cloth.IsWornByHero);
        Running.Move(At(OnHero(3)), seconds: 1);
        Running.Release();
        Running.Play(Pause);
        Assert.Equal(cloth, Worn(3));
        Assert.Equal(ring, Ring(3));
        AssertAllIsInPlace();

        Running.Drag(At(OnHero(3)), At(_beside), seconds: 0.5f);
        Running.Play(Pause);
        Assert.Null(Worn(3));
        Assert.Equal([.. ring, cloth], Ring(3));
        AssertAllIsInPlace();
    }

    [Fact]
    public void A_worn_cloth_stays_on_when_a_finger_slips_as_it_taps_it()
    {
        Running.Tap(At(PlaceOf(3, 0)));
        Running.Play(Pause);
        var (cloth, ring) = (Worn(3), Ring(3));
        var putOn = 0;
        Events.DropSuccess.Add(() => putOn++);

        Slip(OnHero(3));

        Assert.Equal((cloth, 0), (Worn(3), putOn));
        Assert.Equal(ring, Ring(3));
        AssertAllIsInPlace();
    }

    [Fact]
    public void Each_tap_on_an_arrow_turns_the_ring_by_one_place()
    {
        var ring = Ring(2);
        var middle = Array.IndexOf(ring, Seen(2)[1]);
        for (var taps = 0; taps < 5; taps++)
        {
            Running.Tap("Right 2");
            AssertHasNoGap(2);
        }
        Running.Play(Pause);
        Assert.Equal(ring[(middle + 5) % ring.Length], Seen(2)[1]);

        Running.Tap("Left 2");
        Running.Play(Pause);
        Assert.Equal(ring[(middle + 4) % ring.Length], Seen(2)[1]);
    }

    [Fact]
    public void Of_two_fingers_on_two_clothes_only_the_first_moves_one()
    {
        var (first, second) = (Seen(1)[1], Seen(2)[1]);
        Running.Carry(At(PlaceOf(1, 0)), At(_beside));
        Running.Drag(At(PlaceOf(2, 0)), At(OnHero(2)), finger: 1);
        Assert.Equal(first, Events.MovingCloth);

        Running.Move(At(OnHero(1)), seconds: 1);
        Running.Release();
        Running.Play(Pause);

        Assert.Equal((first, null, second), (Worn(1), Worn(2), Seen(2)[1]));
        AssertAllIsInPlace();
    }

    [Theory]
    [InlineData("pause")]
    [InlineData("focus")]
    public void A_drag_that_is_cut_short_drops_the_cloth_where_it_is(string cut)
    {
        var cloth = Seen(1)[1];
        Running.Carry(At(PlaceOf(1, 0)), At(OnHero(1)), seconds: 1);
        if (cut == "pause")
        {
            Running.Host.Host.Pause(true);
            Running.Host.Host.Pause(false);
        }
        else
            Running.Host.Host.Focus(false);
        Running.Move(At(_beside));
        Running.Release();
        Running.Play(Pause);

        Assert.Equal(cloth, Worn(1));
        AssertAllIsInPlace();
    }

    [Fact]
    public void Whatever_moves_when_the_room_is_left_the_next_visit_works()
    {
        Action[] moves =
        [
            () => Running.Carry(At(PlaceOf(1, 1)), At(OnHero(1))),
            () => Running.Carry(At(OnHero(2)), At(_beside)),
            () => Running.Tap(At(PlaceOf(1, 1))),
            () => Running.Drag(At(PlaceOf(1, 1)), At(_beside)),
            () => Running.Drag(At(OnHero(2)), At(_beside)),
            () => Running.Tap("Left 1"),
        ];
        foreach (var move in moves)
        {
            Running.Tap(At(PlaceOf(2, 0)));
            Running.Play(Pause);
            move();

            Leave();
            Assert.Empty(Clothes);
            Assert.True(Events.IsFree);
            Running.ReleaseAll();
            Enter();
            AssertAllIsInPlace();
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void After_any_play_each_cloth_has_one_place_and_all_answer(int seed)
    {
        var chance = new Random(seed);
        Place[] places =
        [
            .. from kind in Kinds from place in (int[])[-1, 0, 1] select At(PlaceOf(kind, place)),
            .. from kind in Kinds select At(OnHero(kind)),
            .. from kind in Kinds from side in (string[])["Left", "Right"] select (Place)$"{side} {kind}",
            At(_beside),
        ];
        for (var round = 0; round < 40; round++)
        {
            for (var input = 0; input < 15; input++)
                Play();
            Running.ReleaseAll();
            Running.Play(Pause);
            AssertAllIsInPlace();
        }
        AssertNothingFailed();

        void Play()
        {
            var (from, to, finger) = (Any(), Any(), chance.Next(2));
            Running.Carry(from, chance.Next(3) == 0 ? from : to, finger, seconds: chance.NextSingle() * 0.5f);
            // Sometimes it stays down while the other goes on.
            if (chance.Next(4) > 0)
                Running.Release(finger);
            if (chance.Next(2) == 0)
                Running.Play(chance.NextSingle() * 0.8f);
        }

        Place Any() => places[chance.Next(places.Length)];
    }

    /// <summary>All that stays while the rooms change: the hub, the hero, and the manager of the two rooms.</summary>
    private protected abstract void AddVisit(SceneObject root, Template clothes, Template hall);

    private protected abstract void Load(bool isClothes);

    private protected abstract RingCloth<T> MakeCloth(int kind, int name);

    private protected abstract ClothRing<T> MakeRing(SceneObject room, int kind, RingCloth<T>[] clothes);

    /// <summary>The names of a kind, as both games number them.</summary>
    private protected static IEnumerable<int> NamesOf(int kind) => kind switch
    {
        1 => Enumerable.Range(2, 9),
        2 => Enumerable.Range(11, 8),
        _ => Enumerable.Range(19, 8),
    };

    /// <summary>Where clothes of a kind are put on. It takes what is let go anywhere on the hero.</summary>
    private protected static Collider AddPlace(SceneObject hero, int kind, Component slot) =>
        hero.Add($"Slot {kind}", at: OnHero(kind), slot).Add(new BoxCollider { Size = (6, 11), Enabled = false });

    private protected void Enter()
    {
        Load(isClothes: true);
        PlayUntil(() => Scenes.Find("Clothes(copy)") != null);
        Running.Play(Pause);
    }

    private protected void Leave()
    {
        Load(isClothes: false);
        PlayUntil(() => Scenes.Find("Hall(copy)") != null);
        Running.Play(0.1f);
    }

    /// <summary>From left to right.</summary>
    private protected static RingCloth<T>[] Ring(int kind) =>
        [.. Clothes.Where(cloth => cloth.SceneObject.Parent!.Name == $"Ring {kind}").OrderBy(cloth => cloth.Transform.LocalPosition.X)];

    private protected static RingCloth<T>[] Seen(int kind) =>
        [.. Ring(kind).Where(cloth => MathF.Abs(cloth.Transform.LocalPosition.X) < 1.5f * Distance)];

    private protected static RingCloth<T>? Worn(int kind) =>
        Clothes.SingleOrDefault(cloth => cloth.SceneObject.Parent!.Name == $"Slot {kind}");

    private void Slip(Vector2 at) => Running.Drag(At(at), At(at + (0.3f, 0.2f)), seconds: 0.1f);

    private protected static Vector2 PlaceOf(int kind, int place) => _rings + (place * Distance, 7 - 3.5f * kind);

    private protected static Vector2 OnHero(int kind) => _hero + (0, 7 - 3.5f * kind);

    /// <summary>The hand is about to come, and to bring the cloth from the middle of its ring to the hero.</summary>
    private protected void AssertBrings(HintHand hand, int kind)
    {
        PlayUntil(() => hand.Alpha == 1, seconds: 1.2f);
        Assert.InRange(Vector2.Distance(Camera.Main!.ToScreen(PlaceOf(kind, 0)), hand.Position), 0, 1);
        Running.Play(1.2f);
        Assert.InRange(Vector2.Distance(Camera.Main!.ToScreen(OnHero(kind)), hand.Position), 0, 1);
    }

    private void AssertAllIsInPlace()
    {
        Assert.True(Events.IsFree);
        foreach (var kind in Kinds)
        {
            var ring = Ring(kind);
            Assert.Equal(NamesOf(kind).Count(), ring.Length + (Worn(kind) == null ? 0 : 1));
            AssertHasNoGap(kind);
            Assert.Equal([-Distance, 0, Distance], Seen(kind).Select(cloth => cloth.Transform.LocalPosition.X));
            Assert.All(Seen(kind), cloth => Assert.True(cloth._content.ActiveInTree));
            Assert.All(ring, cloth => Assert.False(cloth.IsWornByHero));
            Assert.True(Worn(kind) is not { } worn || (worn.IsWornByHero && !worn._content.Active));
            Assert.Equal(Seen(kind), ring.Where(cloth => cloth.Get<Collider>()!.IsRunning));
            Assert.True(Worn(kind)?.Get<Collider>()!.IsRunning ?? true);
            Assert.True(Scenes.Find($"Left {kind}")!.Get<Button>()!.Enabled);
        }
    }

    private static void AssertHasNoGap(int kind)
    {
        var places = Ring(kind).Select(cloth => cloth.Transform.LocalPosition.X).ToArray();
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(Distance, pair.Second - pair.First, 0.001f));
    }

    private SceneObject MakeRoom()
    {
        var room = new SceneObject("Clothes");
        foreach (var kind in Kinds)
        {
            var row = room.Add($"Ring {kind}", at: PlaceOf(kind, 0));
            RingCloth<T>[] clothes = [.. NamesOf(kind).Select(name => MakeCloth(kind, name))];
            foreach (var cloth in clothes)
                row.Add($"Cloth {kind} {row.Transform.Children.Count}", new BoxCollider { Size = (2.2f, 2.2f) }, cloth).Add("Picture");
            row.Add(new DressingButtons { buttonLeft = AddArrow("Left", -5), buttonRight = AddArrow("Right", 5) });
            row.Add(MakeRing(room, kind, clothes));

            Button AddArrow(string name, float x) =>
                row.Add($"{name} {kind}", at: (x, 0), new BoxCollider { Size = (1, 1) }).Add(new Button());
        }
        return room;
    }
}
