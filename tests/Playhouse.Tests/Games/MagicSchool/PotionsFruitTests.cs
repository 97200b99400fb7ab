using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class PotionsFruitTests : PotionsTests
{
    [Fact]
    public void So_many_fruits_as_are_asked_for_carry_the_pattern_and_all_others_another_one()
    {
        var places = new HashSet<Vector3>();
        for (var count = 5; count <= 8; count++)
        {
            Signals.Get<SetTargetPatternSignal>().Dispatch(PatternType.speckPattern, count);

            var right = Fruits.Where(fruit => fruit.patternType == PatternType.speckPattern).ToArray();
            Assert.Equal(count, right.Length);
            Assert.DoesNotContain(Fruits, fruit => fruit.patternType == PatternType.nothing);
            places.UnionWith(right.Select(fruit => fruit.Transform.Position));
        }
        Assert.True(places.Count > 8);
    }

    [Theory]
    [InlineData(1.4f, 0, true)]
    [InlineData(0, -1.4f, true)]
    [InlineData(0, -1.6f, false)]
    public void A_touch_takes_the_nearest_fruit_if_it_is_near_enough(float x, float y, bool isTaken)
    {
        Pick(Blue);
        var fruit = Fruits.MinBy(fruit => fruit.Transform.Position.Y - fruit.Transform.Position.X)!;

        Running.Tap(At((Vector2)fruit.Transform.Position + (x, y)));

        Assert.Equal(isTaken, fruit.isInsideCauldron);
        Assert.Equal(isTaken ? 1 : 0, Fruits.Count(other => other.isInsideCauldron));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(45)]
    public void A_tap_sends_one_fruit_also_when_the_finger_slips_and_the_hand_shows_the_next(int slip)
    {
        Pick(Blue);
        var fruit = Right[0];
        var place = Camera.Main!.ToScreen(fruit.Transform.Position);

        Running.Drag(place, place + (slip, 0), seconds: 0.2f);

        Assert.Equal([fruit], Fruits.Where(other => other.isInsideCauldron));
        Running.Play(5.3f);
        Assert.Equal(0, Hand.Alpha);
        Running.Play(1);
        Assert.Equal(1, Hand.Alpha);
    }

    [Theory]
    [InlineData(0.05f)]
    [InlineData(1)]
    public void A_fruit_follows_the_finger_and_goes_home_unless_that_is_over_the_cauldron(float seconds)
    {
        Pick(Blue);
        var fruit = Right[0];
        var home = fruit.Transform.Position;

        Running.Carry(At(home), At((2, 3)), seconds: seconds);
        Running.Play(1);
        Assert.Equal(0, Vector2.Distance((2, 3.5f), fruit.Transform.Position), 0.05f);
        Running.Release();
        Running.Play(0.6f);
        Assert.Equal(home, fruit.Transform.Position);

        Running.Drag(At(home), At(_mouth), seconds: seconds);
        Assert.True(fruit.isInsideCauldron);
    }

    [Theory]
    [InlineData("focus")]
    [InlineData("minimised")]
    [InlineData("the potion is spoiled")]
    public void A_held_fruit_is_put_down_when_the_child_is_interrupted(string how)
    {
        Pick(Blue);
        var fruit = Right[0];
        var home = fruit.Transform.Position;
        Running.Carry(At(home), At((0, 3)));

        switch (how)
        {
            case "focus":
                Host.Current.Focus(false);
                Host.Current.Focus(true);
                break;
            case "minimised":
                Host.Current.Pause(true);
                Host.Current.Pause(false);
                break;
            default:
                Signals.Get<DropFruitSignal>().Dispatch(Wrong);
                break;
        }
        Running.Move(At((3, 3)));
        Running.Play(0.6f);

        Assert.Equal((home, false), (fruit.Transform.Position, fruit.isInsideCauldron));
    }

    [Fact]
    public void A_fruit_that_flies_while_the_room_is_reset_lies_on_the_table_again_and_never_lands()
    {
        Pick(Blue);
        var fruit = Right[0];
        var home = fruit.Transform.Position;
        var order = fruit.Get<SortingGroup>()!.Order;
        var landed = false;
        Cauldron.FruitsDropInCauldron.Add(() => landed = true);
        Tap(fruit);
        Running.Play(0.7f);

        Signals.Get<PotionsResetTheGameSignal>().Dispatch();
        Running.Play(1);

        Assert.Equal((home, order), (fruit.Transform.Position, fruit.Get<SortingGroup>()!.Order));
        Assert.False(landed || fruit.isInsideCauldron);
    }

    [Fact]
    public void Following_the_hand_alone_makes_the_potion()
    {
        Pick(Blue);
        for (var left = Right.Length; left > 0; left--)
        {
            PlayUntil(() => Hand.Alpha > 0.9f, seconds: 10);
            var from = Hand.Position;
            PlayUntil(() => Hand.Alpha < 0.1f);
            Running.Drag(from, At(_mouth));
        }
        Running.Play(1);

        Assert.Equal(["1 PotionsBlue"], Earned);
        Running.Play(12);
        Assert.Equal(0, Hand.Alpha);
    }

    [Fact]
    public void The_hand_comes_at_once_when_it_is_asked_for_and_goes_with_a_touch()
    {
        Drag.ShowHintWithoutDelay();
        Running.Play(1);
        Assert.Equal(0, Hand.Alpha);
        Pick(Blue);

        Drag.ShowHintWithoutDelay();
        Running.Play(0.9f);
        Assert.Equal(1, Hand.Alpha);

        Tap(Right[0]);
        Running.Play(0.4f);
        Assert.Equal(0, Hand.Alpha);
    }
}
