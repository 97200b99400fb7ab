using Playhouse.Shell;

namespace Playhouse.Tests.Shell.Fair;

public sealed class HeroAnimatorTests : IDisposable
{
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Int("Act")],
        States = ["idle", "wave"],
        Above = [new("Blinks", "blink")],
    };

    private readonly TestHost _host = new();
    private readonly Animator _hero;

    public HeroAnimatorTests()
    {
        _hero = _host.Root.Add("Hero").Add(new Animator(_machine));
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(2, new[] { 1 })]
    [InlineData(3, new[] { 1, 2 })]
    [InlineData(4, new[] { 1, 2, 3 })]
    public void Every_act_comes_and_none_twice_running_if_there_is_another(int count, int[] acts)
    {
        var controller = Direct(count);
        var seen = Enumerable.Range(0, 40).Select(_ =>
        {
            controller.ChangeParamentrValue("Act");
            return _hero.GetInt("Act");
        }).ToList();

        Assert.Equal(acts, seen.Distinct().Order());
        if (acts.Length > 1)
            Assert.DoesNotContain(seen.Zip(seen.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void A_director_starts_states_and_switches_layers()
    {
        var controller = Direct(1);
        controller.StartRuzzikAnimation("wave");
        controller.DisableLayer(1);
        Assert.Equal(("wave", 0), (_hero.Current.StateName, _hero.Layers[1].Weight));
        controller.EnableLayer(1);
        Assert.Equal(1, _hero.Layers[1].Weight);
    }

    [Fact]
    public void Animators_begin_anew_with_their_platform()
    {
        var platform = _host.Root.Add("Platform", new RebindPlatformAnimations { animations = [null, _hero] });
        platform.Active = false;
        _hero.Play("wave");
        platform.Active = true;
        Assert.Equal("idle", _hero.Current.StateName);
    }

    private HeroAnimatorController Direct(int count) =>
        _host.Root.Add(new HeroAnimatorController { HeroAnimator = _hero, AnimationCount = count });
}
