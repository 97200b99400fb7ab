/*
 * Plays the real state machine of the guests and checks which states follow which triggers, how
 * long they last and when a guest counts as busy or open-mouthed. Add makes a guest and lets it
 * settle; a test then sets triggers, directly or through the character, and runs frames.
 * StatesWithin turns those frames into a list of state changes for comparison. Variant numbers are
 * trimmed before comparing, because one trigger may lead to several numbered states.
 */
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>What a guest does for its triggers, without its drawing.</summary>
public sealed class GuestStateMachineTests : IDisposable
{
    private readonly TestHost _host = new();

    public static TheoryData<int> AllGuests => [.. Guests.All.Select(guest => (int)guest)];

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(AllGuests))]
    public void Each_trigger_has_a_movement_of_its_own_which_ends_within_two_seconds(int guest)
    {
        var (animator, character) = Add((CafeId)guest);
        List<string> clips = [];
        foreach (var trigger in GuestRig.Reactions)
        {
            Assert.False(character.IsBusy());
            character.SetTrigger(trigger);
            _host.Frame();
            Assert.Equal(trigger, animator.Current.StateName.TrimEnd('1', '2', '3'));
            clips.Add(animator.Current.ClipName);
            // Every movement must still be busy after 0.3 seconds and back in Idle after 2, so the
            // next trigger starts from rest.
            _host.Play(0.3f);
            Assert.True(character.IsBusy());
            _host.Play(1.7f);
            Assert.Equal("Idle", animator.Current.StateName);
        }
        // Clip names must differ between triggers, and none may come from the shared movements, so
        // no reaction falls back on a common one.
        Assert.Equal(GuestRig.Reactions.Length, clips.Distinct().Count());
        Assert.Empty(clips.Intersect(Movements.All.Select(clip => clip.Name)));
        Assert.Empty(_host.Entries);
    }

    [Theory]
    [InlineData("Eat", "AfterEat")]
    [InlineData("Eat", "DeliciousAlways")]
    [InlineData("Eat", "Freeze")]
    [InlineData("Drink", "Sour")]
    [InlineData("Slurp", "Steam")]
    [InlineData("Slurp", "Tears")]
    [InlineData("Drink", "Dance")]
    public void A_meal_asked_for_in_one_frame_is_played_in_turn_within_four_seconds(string eat, string afterwards)
    {
        foreach (var guest in Guests.All)
        {
            var (animator, _) = Add(guest);
            // The triggers are set back to front on purpose: the machine and not the order of
            // asking must put them in turn.
            Set(animator, afterwards, eat, "OpenMouth");
            Assert.Equal(["OpenMouth", eat, afterwards, "Idle"], StatesWithin(4, animator));
        }
    }

    [Fact]
    public void A_guest_is_busy_from_the_first_bite_until_all_is_over()
    {
        foreach (var guest in Guests.All)
        {
            var (animator, character) = Add(guest);
            character.PlayEat([]);
            List<bool> busy = [];
            // The guest starts in Idle, so at least ten frames are counted before Idle may end the
            // loop.
            while (animator.Current.StateName != "Idle" || busy.Count < 10)
            {
                _host.Frame();
                busy.Add(character.IsBusy() || character.IsOpenMouth);
            }
            // The first free frame must be one of the last two, which rules out a gap between
            // opening, eating and thanks. Two are allowed because a reaction counts as over just
            // before its state is left. If no frame were free, IndexOf would give -1 and fail as
            // well.
            Assert.InRange(busy.IndexOf(false), busy.Count - 2, busy.Count - 1);
        }
    }

    [Fact]
    public void A_guest_whose_wish_came_true_cheers_in_place_of_an_ordinary_thanks()
    {
        var (animator, character) = Add(CafeId.Fox);
        character.PlayEat([]);
        // Happy is asked for on top of the meal's own thanks, and AfterEat must then be missing
        // from the sequence.
        character.PlayHappy();
        Assert.Equal(["OpenMouth", "Eat", "Happy", "Idle"], StatesWithin(4, animator));
    }

    [Fact]
    public void An_opening_mouth_interrupts_all_but_a_meal()
    {
        // During these states the request to open waits instead of being dropped, so the mouth is
        // open two seconds later without a second call.
        string[] meal = ["Eat", "Drink", "Slurp", "AfterEat", "DeliciousAlways", "Freeze", "Dance", "Sour", "Steam", "Tears"];
        foreach (var reaction in GuestRig.Reactions)
        {
            var (animator, character) = Add(CafeId.Hippo);
            character.SetTrigger(reaction);
            _host.Play(0.2f);
            character.OpenMouth();
            _host.Frame();
            // The reaction stands on both sides so that a failure names the one concerned.
            Assert.Equal((reaction, !meal.Contains(reaction)), (reaction, character.IsOpenMouth));
            // The dish may still be there when it has finished.
            _host.Play(2);
            Assert.True(character.IsOpenMouth);
        }
    }

    [Theory]
    [InlineData("AfterEat", true)]
    [InlineData("DeliciousAlways", true)]
    [InlineData("Sour", false)]
    public void Who_is_only_glad_of_its_meal_soon_opens_its_mouth_for_the_next(string afterwards, bool isSoon)
    {
        var (_, character) = Add(CafeId.Hippo);
        character.SetTrigger(afterwards);
        _host.Play(0.2f);
        character.OpenMouth();
        // This makes 0.9 seconds since the reaction began: a glad guest has given way to the open
        // mouth by then, a sour one has not.
        _host.Play(0.7f);
        Assert.Equal(isSoon, character.IsOpenMouth);
    }

    [Theory]
    [InlineData("CloseMouth", "CloseMouth")]
    [InlineData("Eat", "Eat")]
    [InlineData("Sad", "Sad")]
    [InlineData("Click", "Click")]
    public void The_mouth_counts_as_open_until_its_state_is_left_in_whatever_way(string trigger, string state)
    {
        var (animator, character) = Add(CafeId.Rabbit);
        character.OpenMouth();
        _host.Frame();
        Assert.True(character.IsOpenMouth);
        // Time alone does not close the mouth; it takes a trigger.
        _host.Play(1.5f);
        Assert.True(character.IsOpenMouth);

        character.SetTrigger(trigger);
        _host.Frame();
        Assert.Equal((state, false), (animator.Current.StateName.TrimEnd('1', '2', '3'), character.IsOpenMouth));

        character.OpenMouth();
        _host.Play(2);
        // Play jumps straight to Idle without a trigger. The flag must fall even then, or the
        // guest would seem open-mouthed and refuse to open again.
        animator.Play("Idle");
        _host.Frame();
        Assert.False(character.IsOpenMouth);
    }

    [Fact]
    public void What_was_asked_for_during_a_meal_is_forgotten()
    {
        var (animator, character) = Add(CafeId.Raccoon);
        character.PlayEat([]);
        // By now the mouth has opened and the guest is eating, so the triggers below arrive in the
        // middle of the meal. Seven seconds are long enough to show that none is played late and
        // that Idle passes into Idle2.
        _host.Play(0.6f);
        Set(animator, "Sad", "LookAt", "Hello", "Sneeze", "CloseMouth");
        Assert.Equal(["Eat", "AfterEat", "Idle", "Idle2"], StatesWithin(7, animator));

        // A mouth that is asked to close while it is closed must not close at the next meal.
        character.CloseMouth();
        character.PlayEat([]);
        Assert.Equal(["OpenMouth", "Eat", "AfterEat", "Idle"], StatesWithin(4, animator));
    }

    [Fact]
    public void A_touch_is_answered_even_by_a_chewing_guest()
    {
        var (animator, character) = Add(CafeId.Fox);
        // Without an argument, PlayEat goes straight to Eat and asks for no thanks, so Idle
        // follows the bite.
        character.PlayEat();
        _host.Play(0.2f);
        character.PlayClick();
        _host.Frame();
        // The poke runs on a second layer, which lets the first go on chewing.
        Assert.Equal(["Eat", "Poked"], animator.Layers.Select(layer => layer.StateName));
        Assert.Equal(["Eat", "Idle"], StatesWithin(2, animator));
    }

    [Theory]
    [InlineData("Click")]
    [InlineData("AfterEat")]
    public void Of_three_variants_none_comes_twice_in_a_row(string trigger)
    {
        var (animator, character) = Add(CafeId.Fox);
        List<string> played = [];
        // Twelve rounds give all three variants room to appear, and two seconds bring the guest
        // back to rest before the next trigger.
        for (var i = 0; i < 12; i++)
        {
            character.SetTrigger(trigger);
            _host.Frame();
            played.Add(animator.Current.StateName);
            _host.Play(2);
        }
        Assert.Equal([$"{trigger}1", $"{trigger}2", $"{trigger}3"], played.Distinct().Order());
        Assert.DoesNotContain(played.Zip(played.Skip(1)), pair => pair.First == pair.Second);
    }

    private (Animator Animator, CommonCharacterAnimator Character) Add(CafeId guest)
    {
        var animator = new Animator(GuestStateMachine.MakeFor(guest));
        var character = new CommonCharacterAnimator { _animator = animator };
        _host.Root.Add($"{guest}", animator, character);
        _host.Play(0.1f);
        return (animator, character);
    }

    private static void Set(Animator animator, params string[] triggers)
    {
        foreach (var trigger in triggers)
            animator.Set(trigger);
    }

    /// <summary>Without the numbers of variants.</summary>
    private List<string> StatesWithin(float seconds, Animator animator)
    {
        List<string> states = [];
        for (var time = 0f; time < seconds; time += 1 / 60f)
        {
            _host.Frame();
            var state = animator.Current.StateName;
            // Idle keeps its number so that Idle and Idle2 remain distinct, while Click1 and
            // Click2 both become Click.
            if (!state.StartsWith("Idle", StringComparison.Ordinal))
                state = state.TrimEnd('1', '2', '3');
            // Just changes are recorded, so a state that lasts many frames appears once. Two
            // variants of one trigger in direct succession would merge into a single entry.
            if (states.LastOrDefault() != state)
                states.Add(state);
        }
        return states;
    }
}
