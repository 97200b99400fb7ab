using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class PotionsRoomTests : RoomTests
{
    private const string Room = "Potions";

    private static readonly Vector2 _cauldron = (0, 1);

    /// <summary>In pixels: on the table, where there is no fruit.</summary>
    private static readonly Vector2 _beside = (960, 300);

    private PatternType _pattern;

    private static int Earned => PotionRecipe.All.Sum(recipe => CountOf(recipe.Color));

    private static PotionsFruit[] OnTable => [.. Scenes.FindAll<PotionsFruit>().Where(fruit => !fruit.isInsideCauldron)];

    private PotionsFruit[] Right => [.. OnTable.Where(fruit => fruit.patternType == _pattern)];

    [Fact]
    public void Three_potions_in_a_row_are_brewed_from_the_wheel_and_back()
    {
        EnterRoom("Arrow left", "hall-door-potions");

        Pick(PotionColor.Orange);
        TapAll();
        Pick(PotionColor.Blue);
        Spoil();
        Pick(PotionColor.MixColor);
        foreach (var fruit in Right)
            Running.Drag(At(fruit.Transform.Position), At(_cauldron));
        Pick(PotionColor.Orange);

        Assert.Equal((1, 0, 1), (CountOf(PotionColor.Orange), CountOf(PotionColor.Blue), CountOf(PotionColor.MixColor)));
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void Who_only_follows_the_hand_earns_a_potion()
    {
        Open(Room);
        var voice = LogSounds();

        FollowHand(until: () => Earned > 0);
        Running.Play(3);

        Assert.Equal(1, Earned);
        Assert.Equal(["say-magic-potions.en", "praise-hooray.en"], voice.Said);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("taps")]
    [InlineData("pulls")]
    [InlineData("rests")]
    [InlineData("spoils")]
    public void The_hand_comes_to_a_child_who_tries_in_vain_and_stays_until_a_fruit_is_right(string child)
    {
        Open(Room);
        Pick(PotionColor.Orange);
        Running.Tap(At(Right[0].Transform.Position));
        var hand = Scenes.Find<PotionsTutorial>()!._hand;
        switch (child)
        {
            case "taps":
                Keep(() => Running.Tap(_beside));
                break;
            case "pulls":
                var fruit = Camera.Main!.ToScreen(Right[0].Transform.Position);
                Keep(() => Running.Drag(fruit, fruit + (60, 60), seconds: 0.6f));
                break;
            case "rests":
                Running.Press(_beside);
                Running.Play(10);
                break;
            default:
                Spoil();
                Pick(PotionColor.Blue);
                Running.Play(2.5f);
                break;
        }
        Running.Tap(_beside);
        PlayUntil(() => hand.Alpha == 1, seconds: 3);

        Running.ReleaseAll();
        Running.Tap(At(Right[0].Transform.Position));
        Running.Play(0.4f);
        Assert.Equal(0, hand.Alpha);

        void Keep(Action trying)
        {
            for (var i = 0; i < 5; i++)
            {
                trying();
                Running.Play(0.4f);
            }
        }
    }

    [Fact]
    public void A_potion_of_which_there_are_nine_already_is_still_celebrated()
    {
        Open(Room);
        GameDataPrefs.AddCountByUniqueName("PotionsRed", GameDataPrefs.MaxPerElement);
        Pick(PotionColor.Red);
        var counted = 0;
        Signals.Get<AddToElementCountSignal>().AddListener((_, amount, _) => counted += amount);

        TapAll();
        Running.Play(3.5f);
        Assert.Equal(["potions-red"], SeenPrizes(GameType.Potions));
        PlayUntil(() => !ScrollMenuDragManager.instance!.isAtDownPosition);
        Pick(PotionColor.Blue);

        Assert.Equal((1, GameDataPrefs.MaxPerElement), (counted, CountOf(PotionColor.Red)));
        AssertNothingFailed();
    }

    [Fact]
    public void Touches_bring_no_fruit_onto_the_table_while_the_book_is_still_read()
    {
        Open(Room);
        Pick(PotionColor.Orange, seconds: 1);

        foreach (var fruit in OnTable)
            Running.Tap(At(fruit.Transform.Position));

        Assert.All(OnTable, fruit => Assert.Equal(Vector3.Zero, fruit.SceneObject.Child(FruitFeedback.Look)!.Transform.Scale));
    }

    [Fact]
    public void Whoever_goes_back_to_the_hall_finds_a_fresh_round_and_each_potion_counted_once()
    {
        Open(Room);
        Pick(PotionColor.Red, seconds: 1);
        ComeAgain();
        Pick(PotionColor.Red);
        Running.Carry(At(Right[0].Transform.Position), At(_cauldron));
        ComeAgain();
        Pick(PotionColor.Red);
        Spoil();
        Running.Play(2.5f);
        ComeAgain();
        Assert.Equal(0, Earned);

        // Until the potion is in the cauldron, jumps out, drops into the panel, and the choice is there again.
        float[] moments = [1, 2.5f, 4.6f, 5.2f, 6];
        foreach (var moment in moments)
        {
            Pick(PotionColor.Red);
            TapAll();
            Running.Play(moment);
            ComeAgain();
        }

        Assert.Equal(moments.Length, Earned);
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_a_round_or_an_ending_leaves_nothing() => AssertLeavesNothing(Room,
        () =>
        {
            Pick(PotionColor.Green);
            Running.Tap(At(Right[0].Transform.Position));
            Running.Carry(At(Right[0].Transform.Position), At(_cauldron));
        },
        () =>
        {
            Pick(PotionColor.MixColor);
            TapAll();
            Running.Play(3.5f);
        },
        () =>
        {
            Pick(PotionColor.Pink);
            Spoil();
            Running.Play(5);
        });

    [Fact]
    public void Who_only_fetches_what_the_book_shows_earns_a_potion()
    {
        Open(Room);
        Pick(PotionColor.Green);

        while (Right.Length > 0)
        {
            var shown = Look.Of(Scenes.Find<RecipeFruit>()!._visual.SceneObject);
            Running.Tap(At(Right.First(fruit => Look.Of(fruit.SceneObject.Child(FruitFeedback.Look)!) == shown).Transform.Position));
        }
        Running.Play(1.5f);

        Assert.Equal(1, CountOf(PotionColor.Green));
    }

    private static int CountOf(PotionColor color) => CountOf($"Potions{color}");

    /// <param name="seconds">Until its fruits can be taken, if it isn't less.</param>
    private void Pick(PotionColor color, float seconds = 4.5f)
    {
        var recipe = PotionRecipe.All.Single(recipe => recipe.Color == color);
        _pattern = recipe.Pattern;
        Pick(FileNames.Of(GameType.Potions, color));
        Running.Play(seconds);
    }

    private void TapAll()
    {
        foreach (var fruit in Right)
            Running.Tap(At(fruit.Transform.Position));
    }

    private void Spoil() => Running.Tap(At(OnTable.Except(Right).First().Transform.Position));
}
