/*
 * Plays the café by simulated touch to check that the hint hand guides a child to what a guest
 * wishes for. Each test opens the café, enters a room by its trolley, then taps, drags or waits
 * while time is played. An alpha above 0.9 is taken as the hand being shown, and its position is
 * used only then.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>A child who does nothing but what the hand shows.</summary>
public sealed class StepHintsTests : CafeRig
{
    [Theory]
    [InlineData("trolley-juice")]
    [InlineData("trolley-soup")]
    [InlineData("trolley-ice-cream")]
    [InlineData("trolley-pancakes")]
    public void The_hand_leads_to_what_each_guest_wishes_for_though_the_child_began_with_something_else(string trolley)
    {
        OpenCafe();
        var fulfilled = new List<bool>();
        // Added before the room is entered. Each finished action adds an entry, true if its
        // identifiers include the taste wished for at that moment.
        Scenes.Find<GlobalTaskHandler>()!._actionDone.Add(data =>
            fulfilled.Add(data.GetData<CollidedIdentifierPair>().Identifiers.Contains((int)Wishes.Wished!)));
        EnterRoom(trolley);
        PlayUntil(() => Wishes.Wished != null);
        // Begins with a taste nobody asked for, so the hand has to lead on from a wrong start.
        Running.Tap($"{Wishes._inReach().First(static taste => taste != Wishes.Wished)}");

        var hand = Scenes.Find<HintHand>()!;
        // The loop ends only when more than DishesPerRound have been served, so play goes on past
        // a full round.
        while (Served.Count <= Serving.DishesPerRound)
        {
            PlayUntil(() => hand.Alpha > 0.9f);
            Running.Tap(hand.Position);
            Running.Play(1);
        }
        Assert.All(fulfilled, Assert.True);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("trolley-juice")]
    [InlineData("trolley-soup")]
    [InlineData("trolley-ice-cream")]
    [InlineData("trolley-pancakes")]
    public void While_it_waits_for_the_child_it_makes_no_garbage(string trolley)
    {
        OpenCafe();
        EnterRoom(trolley);
        PlayUntil(() => IsHandSeen);
        Running.Play(2);
        AssertNoSteadyGarbage(3);
    }

    [Theory]
    [InlineData("brings vegetables to a guest")]
    [InlineData("strokes the ladle")]
    [InlineData("taps on guests")]
    [InlineData("rests a finger on the pot")]
    public void The_hand_comes_to_a_child_who_never_stops_trying_in_vain(string way)
    {
        OpenCafe();
        EnterRoom("trolley-soup");
        // Resting presses once and keeps the finger down for 6 times 2 seconds. The other ways
        // repeat their gesture six times, with 1.2 seconds after each.
        for (var i = 0; i < 6; i++)
        {
            if (way.StartsWith("brings"))
                Running.Drag(Place(i % 2), OnHippo);
            else if (way.StartsWith("strokes"))
                Running.Drag("ladle", OnHippo);
            else if (way.StartsWith("taps"))
                Running.Tap(OnHippo);
            else if (i == 0)
                Running.Press(At((0, -1)));
            Running.Play(way.StartsWith("rests") ? 2 : 1.2f);
        }
        Assert.True(IsHandSeen);
    }

    [Fact]
    public void Whoever_serves_the_same_soup_again_and_again_is_shown_what_the_next_guest_wishes_for()
    {
        OpenCafe();
        EnterRoom("trolley-soup");
        Running.Tap(Place(0));
        Running.Play(1);
        var hand = Scenes.Find<HintHand>()!;
        // The condition itself acts: each check taps the bowl and plays 0.8 seconds before it
        // looks at the hand.
        PlayUntil(() =>
        {
            Running.Tap("bowl");
            Running.Play(0.8f);
            return hand.Alpha > 0.9f && Pantry.Pick(Wishes.Wished) is { } food
                && Vector2.Distance(hand.Position, Camera.Main!.ToScreen(food.Transform.Position)) < 1;
        }, seconds: 30);
    }
}
