/*
 * Plays the café with presses that slide a little before they are let go, and expects what a plain
 * tap would do. Slip makes such a press, and each test goes through a room with it. A guest must
 * be served without any failed task on the way, and things that have nothing to do must return to
 * their place.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>Small fingers slide. What they only tapped does what it does at a tap, and is neither dropped nor missed.</summary>
public sealed class SlippedTapTests : CafeRig
{
    public SlippedTapTests() => OpenCafe();

    [Theory]
    [InlineData("trolley-juice", "first food", "knob", "glass")]
    [InlineData("trolley-soup", "first food", "ladle", "bowl")]
    [InlineData("trolley-ice-cream", "Kiwi", "Cone")]
    [InlineData("trolley-pancakes", "Stove", "Honey", "Plate")]
    public void A_guest_is_served_in_each_room(string trolley, params string[] things)
    {
        var refused = 0;
        Scenes.Find<GlobalTaskHandler>()!._actionFail.Add(_ => refused++);
        Slip(trolley);
        PlayUntil(() => IsInRoom, seconds: 2);
        foreach (var thing in things)
        {
            // The pause lets the step before come to its end, as the next thing may depend on it.
            Running.Play(3.5f);
            // "first food" names no scene object. It stands for whatever lies at place 0 at this
            // moment.
            Slip(thing == "first food" ? Place(0) : thing);
        }
        AwaitServed(1, seconds: 2);
        Running.Play(1);
        Assert.Equal(0, refused);
        Assert.True(Scenes.Find<EmptyHandFilter>()!.IsPermitted());
        AssertNothingFailed();
    }

    [Fact]
    public void The_ladle_stays_in_an_empty_pot_and_the_mill_makes_a_guest_sneeze()
    {
        EnterRoom("trolley-soup");
        var ladle = Scenes.Find("ladle")!;
        // Parent and local position together show whether the ladle is back in the pot, and not
        // just near it.
        var (pot, place) = (ladle.Parent, ladle.Transform.LocalPosition);
        Slip("ladle");
        Running.Play(1);
        Assert.Equal((pot, place), (ladle.Parent, ladle.Transform.LocalPosition));

        Slip("pepper-mill");
        PlayUntil(() => Wishes.Guest.Get<Animator>()!.IsIn("Sneeze"), seconds: 1);
    }

    private void Slip(Place place)
    {
        var start = place.OnScreen();
        Running.Press(start);
        // The slide is measured on the screen, after OnScreen, and is about 41 long: the root of
        // 10² + 40².
        Running.Move(start + (10, 40), seconds: 0.15f);
        Running.Release();
    }
}
