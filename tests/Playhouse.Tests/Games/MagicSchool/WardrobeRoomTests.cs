using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
using Playhouse.Services;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class WardrobeRoomTests : RoomTests
{
    private const string Room = "Dressing";

    /// <summary>Seconds in which a cloth comes to its place, and its row to rest.</summary>
    private const float Pause = 1.5f;

    private static readonly Vector2 _belly = (-5.4f, -1.5f);
    private static readonly Vector2 _beside = (-1.4f, 4.6f);

    private static readonly ClothType[] _kinds = [ClothType.Hat, ClothType.FaceAttribute, ClothType.BodyCostume];

    private static DressingDraggableCloth[] Clothes => [.. Scenes.FindAll<DressingDraggableCloth>(Search.All)];

    private static IEnumerable<string> Worn =>
        [GameDataPrefs.CurrentHeroHat, GameDataPrefs.CurrentHeroFaceAttribute, GameDataPrefs.CurrentHeroBodyCostume];

    [Fact]
    public void What_is_put_on_in_the_wardrobe_is_worn_in_the_hall_and_after_a_restart()
    {
        Running.Start();
        GameDataPrefs.HasShownStartScene = true;
        Enter(GamesType.MagicSchool);
        Running.Press("Arrow left");
        PlayUntil(() => CameraX < -15.5f);
        Running.Release();
        Running.Tap("hall-door-clothes");
        PlayUntil(() => Clothes.Length > 0);
        Running.Play(Pause);
        string[] outfit = [.. _kinds.Select(Middle)];
        Running.Tap(outfit[0]);
        Running.Play(Pause);
        Running.Drag(outfit[1], At(_belly));
        Running.Play(Pause);
        Running.Drag(outfit[2], At(_belly));
        Running.Play(Pause);
        Assert.Equal(outfit, Worn);

        Running.Back();
        PlayUntil(() => MSScenesManager.instance!.CurrentSceneName == SceneName.Menu && !MSScenesManager.instance.IsLoading);
        AssertIsSeenIn(outfit);
        Assert.InRange(HeroDressing.instance!.Transform.Position.X, CameraX - 8, CameraX + 8);
        GoHome();
        AssertNothingFailed();
        Open(School);
        AssertIsSeenIn(outfit);
    }

    [Fact]
    public void Each_cloth_can_be_put_on_and_the_raccoon_is_pleased_with_it()
    {
        OpenRoom();
        foreach (var kind in _kinds)
        {
            var left = Clothes.Where(cloth => cloth.clothType == kind).Select(cloth => $"{cloth.clothName}").ToList();
            while (left.Count > 0)
            {
                while (!left.Contains(Middle(kind)))
                {
                    Running.Tap(At(RowOf(kind).Child("Arrow right")!.Transform.Position));
                    Running.Play(0.5f);
                }
                var cloth = Middle(kind);
                Running.Tap(cloth);
                Running.Play(0.8f);
                Assert.Contains(cloth, Worn);
                Assert.Contains(Doing, WardrobeAnimations.Pleased.Select(clip => clip.Name));
                left.Remove(cloth);
                Running.Play(0.7f);
            }
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Who_only_follows_the_hand_dresses_the_raccoon_from_head_to_foot()
    {
        OpenRoom();
        Running.Play(3);
        Assert.Equal(0, Hand.Alpha);

        FollowHand(until: () => !Worn.Contains("Default"));
        ComeAgain();
        Watch(6, () => Assert.Equal(0, Hand.Alpha));

        Running.Tap("Hint");
        Running.Play(1.5f);
        Assert.Equal(1, Hand.Alpha);
    }

    [Fact]
    public void A_worn_cloth_is_taken_off_by_its_picture_on_the_raccoon()
    {
        OpenRoom();
        foreach (var kind in (ClothType[])[ClothType.BodyCostume, ClothType.Hat, ClothType.FaceAttribute])
        {
            Running.Tap(Middle(kind));
            Running.Play(Pause);
        }
        Running.Play(2);
        foreach (var kind in _kinds)
        {
            var worn = Worn.Count(name => name != "Default");
            Running.Drag(At(HeroDressing.instance!.GetSlotByType(kind)!.Transform.Position), At(_beside));
            Running.Play(Pause);
            Assert.Equal(worn - 1, Worn.Count(name => name != "Default"));
        }
        AssertAllAreThere();
    }

    [Fact]
    public void A_touch_tickles_the_raccoon_at_once()
    {
        OpenRoom();
        Running.Press(At(_belly));
        Running.Play(0.05f);
        Assert.Equal("giggles", Doing);
    }

    [Fact]
    public void Clothes_on_the_raccoon_give_way_under_a_finger_and_stay_on()
    {
        OpenRoom();
        var cloth = Middle(ClothType.BodyCostume);
        Running.Tap(cloth);
        Running.Play(Pause);
        var picture = HeroDressing.instance!.PicturesOf(Enum.Parse<ClothName>(cloth)).First().Transform;
        var size = picture.Scale;
        Running.Press(At(_belly));
        Running.Play(0.05f);
        Assert.NotEqual(size, picture.Scale);
        Running.Release();
        Running.Play(Pause);
        Assert.Equal(size, picture.Scale);
        Assert.Contains(cloth, Worn);
    }

    [Theory]
    [InlineData("wardrobe-mirror", -9.36f, -1)]
    [InlineData("wardrobe-tailor", -1.95f, -4)]
    [InlineData("wardrobe-star", 4.95f, 4.92f)]
    public void Who_has_a_face_feels_a_touch_there(string name, float x, float y)
    {
        OpenRoom();
        var voice = Scenes.FindAll<TouchReaction>().Single(touchReaction => touchReaction.SceneObject.Name == name).Voice;
        Assert.False(voice.IsPlaying);
        Running.Press(At((x, y)));
        Running.Play(0.05f);
        Assert.True(voice.IsPlaying);
    }

    [Fact]
    public void Left_at_any_moment_it_has_each_cloth_once_at_the_next_visit()
    {
        OpenRoom();
        Action[] moves =
        [
            () => Running.Carry(Middle(ClothType.BodyCostume), At(_beside)),
            () => Running.Tap(Middle(ClothType.Hat)),
            () => Running.Drag(Middle(ClothType.Hat), At(_beside)),
            () =>
            {
                Running.Tap(Middle(ClothType.BodyCostume));
                Running.Play(4);
                Running.Drag(At(_belly), At(_beside));
            },
        ];
        foreach (var move in moves)
        {
            move();
            Running.Play(0.1f);
            ComeAgain();
            Running.Play(1);
            AssertAllAreThere();
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_a_drag_a_flight_or_a_dressed_raccoon_leaves_nothing() => AssertLeavesNothing(Room,
        () => Running.Carry(Middle(ClothType.BodyCostume), At(_beside)),
        () => Running.Tap(Middle(ClothType.Hat)),
        () =>
        {
            Running.Tap(Middle(ClothType.Hat));
            Running.Play(1);
            Running.Drag(At(HeroDressing.instance!.GetSlotByType(ClothType.Hat)!.Transform.Position), At(_beside));
        });

    /// <summary>Waits until the curtain is gone.</summary>
    private void OpenRoom()
    {
        Open(Room);
        Running.Play(Pause);
    }

    private static string Doing
    {
        get
        {
            var raccoon = Scenes.Find<HeroAnimator>()!.Get<Animator>()!;
            return raccoon.Layers[raccoon.LayerIndex(HeroStateMachine.WardrobeLayer)].StateName;
        }
    }

    private static HintHand Hand => Scenes.Find<DressingTutorial>()!._hand;

    private static SceneObject RowOf(ClothType kind) =>
        Clothes.First(cloth => cloth.clothType == kind && !cloth.WasApplied).Transform.Parent!.SceneObject;

    /// <summary>The name of the cloth that lies in the middle of its row.</summary>
    private static string Middle(ClothType kind) => RowOf(kind).Get<DressingScroll>()!.Middle.SceneObject.Name;

    private static void AssertIsSeenIn(string[] outfit)
    {
        var clothes = HeroDressing.instance!.Get<HeroClothesContainer>()!;
        HeroCloth[] all = [.. clothes.hats, .. clothes.faceAttributes, .. clothes.bodyCostumes];
        var seen = all.Where(cloth => cloth.name != ClothName.Default && cloth.componentObjects[0].ActiveInTree);
        Assert.Equal(outfit, seen.Select(cloth => $"{cloth.name}"));
    }

    private static void AssertAllAreThere()
    {
        Assert.Equal(25, Clothes.Length);
        Assert.Equal(25, Clothes.Select(cloth => cloth.clothName).Distinct().Count());
        var hidden = Clothes.Where(cloth => cloth.WasApplied).Select(cloth => $"{cloth.clothName}");
        Assert.Equal(Worn.Where(name => name != "Default").Order(), hidden.Order());
        Assert.True(DressingEvents.instance!.IsFree);
    }
}
