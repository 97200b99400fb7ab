using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

public sealed class AnimatorSetterTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(StateMachineBehaviorEvent.OnEnter, 1)]
    [InlineData(StateMachineBehaviorEvent.OnExit, 2)]
    public void Parameters_are_set_as_their_state_comes_or_goes(StateMachineBehaviorEvent when, int changedIn)
    {
        var animator = Add(
            new BoolParametersSetter { _parameters = [new("Open", true)], _stateEvent = when },
            new FloatParametersSetter { _parameters = [new("Speed", 1), new("Speed", 2.5f)], _stateEvent = when },
            new IntParametersSetter { _parameters = [new("Index", 3)], _stateEvent = when },
            new TriggerParametersSetter { _parameters = [new("Eat", false), new("Happy", true)], _stateEvent = when });
        animator.Set("Eat");

        string[] states = ["Other", "Own", "Other"];
        for (var i = 0; i < states.Length; i++)
        {
            animator.Play(states[i]);
            _host.Frame();
            var values = (animator.GetFloat("Speed"), animator.GetInt("Index"));
            var switches = (animator.GetBool("Open"), animator.GetBool("Eat"), animator.GetBool("Happy"));
            Assert.Equal(i < changedIn ? ((0, 0), (false, true, false)) : ((2.5f, 3), (true, false, true)), (values, switches));
        }
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, int.MaxValue)]
    public void A_random_index_differs_from_the_one_before_if_it_has_to(bool requiresUnique, int inARow) =>
        AssertDraws(new RandomIntParameterSetter { _parameter = new("Index", 3), _requiresUnique = requiresUnique }, inARow);

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(3, 3)]
    public void A_random_index_comes_only_so_many_times_in_a_row(int maxRepeatCount, int inARow) =>
        AssertDraws(new NonRepeatableIntParameterSetter { _parameter = new("Index", 3), _maxRepeatCount = maxRepeatCount }, inARow);

    [Fact]
    public void A_single_choice_may_always_come_again()
    {
        var animator = Add(
            new RandomIntParameterSetter { _parameter = new("Index", 1) },
            new NonRepeatableIntParameterSetter { _parameter = new("Index", 1) });
        Assert.Equal([0, 0, 0], Draw(animator, 3));
    }

    private void AssertDraws(ParameterBaseSetter setter, int inARow)
    {
        var drawn = Draw(Add(setter), 300);
        Assert.Equal([0, 1, 2], drawn.Distinct().Order());
        var (longest, length) = (1, 1);
        for (var i = 1; i < drawn.Count; i++)
        {
            length = drawn[i] == drawn[i - 1] ? length + 1 : 1;
            longest = Math.Max(longest, length);
        }
        Assert.Equal(inARow, inARow == int.MaxValue && longest > 3 ? inARow : longest);
    }

    private List<int> Draw(Animator animator, int times)
    {
        List<int> drawn = [];
        for (var i = 0; i < times; i++)
        {
            animator.PlayFrom("Own", 0);
            _host.Frame();
            drawn.Add(animator.GetInt("Index"));
        }
        return drawn;
    }

    private Animator Add(params StateBehaviour[] behaviours)
    {
        var animator = new Animator(new AnimatorMachine
        {
            Parameters =
            [
                Parameter.Bool("Open"), Parameter.Float("Speed"), Parameter.Int("Index"),
                Parameter.Trigger("Eat"), Parameter.Trigger("Happy"),
            ],
            States = ["Other", new("Own") { Behaviours = behaviours }],
        });
        _host.Root.Add("Guest", animator);
        return animator;
    }
}
