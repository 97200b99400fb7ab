using Director;
using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What foods and wands do to the raccoon.</summary>
public sealed class FoodAndWandTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly SchoolRaccoon _raccoon;
    private readonly Animator _animator;

    public FoodAndWandTests()
    {
        Content.Load("magic_school", "shared");
        _host.Frame();
        _host.Root.Add(SchoolSounds.Hero, new SoundSet
        {
            Variations = [.. HeroVoice.Group.SoundNames.Select(sound => Content.Sound($"magic_school/{sound.NameToPlay}"))],
        });
        _host.Root.Add("Camera", at: (0, 0, -10), new Camera { Size = 6 });
        _raccoon = new SchoolRaccoon();
        _host.Root.Add(_raccoon.Body);
        _animator = _raccoon.Body.Get<Animator>()!;
        Signals.Get<EnableWandSignal>().AddListener(type =>
        {
            foreach (var wand in _raccoon.Wands)
                wand.wandObj.Active = wand.type == type;
        });
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("FoodPizza", 4, 5.1f)]
    [InlineData("FoodDonut", 4, 5.1f)]
    [InlineData("FoodIceCream", 4, 5.1f)]
    [InlineData("FoodBroccoli", 4, 5.1f)]
    [InlineData("FoodCake", 4, 5.1f)]
    [InlineData("FoodHamburger", 4, 5.1f)]
    [InlineData("FoodPepper", 4, 5.1f)]
    [InlineData("FoodCupCake", 4, 5.1f)]
    [InlineData("MagicWandRedWand", 12, 15)]
    [InlineData("MagicWandOrange", 12, 15)]
    [InlineData("MagicWandYellow", 12, 15)]
    [InlineData("MagicWandGreen", 12, 15)]
    [InlineData("MagicWandCyan", 12, 15)]
    [InlineData("MagicWandBlue", 12, 15)]
    [InlineData("MagicWandPurple", 12, 15)]
    [InlineData("MagicWandPink", 12, 15)]
    public void The_answer_takes_its_time_and_leaves_nothing_also_when_it_is_broken_off(string element, float atLeast, float atMost)
    {
        var seen = Seen();
        _animator.Set(element);
        _host.Play(atLeast);
        Assert.False(_animator.IsIn(HeroMachine.Answered));
        for (var waited = atLeast; waited < atMost && !_animator.IsIn(HeroMachine.Answered); waited += 0.1f)
            _host.Play(0.1f);
        Assert.True(_animator.IsIn(HeroMachine.Answered));
        _host.Play(0.3f);
        Assert.Equal(seen, Seen());

        _animator.Reset();
        var pose = Pose();
        for (var moment = 0.7f; moment < atLeast; moment += atLeast / 4)
        {
            _animator.Set(element);
            _host.Play(moment);
            _animator.Reset();
            _host.Frame();
            _animator.Reset();
            Assert.Equal(pose, Pose());
        }
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Fact]
    public void The_magic_begins_with_the_flick_of_its_wand_behind_closed_doors()
    {
        var heard = new List<string>();
        Signals.Get<ToggleDoorsStateSignal>().AddListener(open => heard.Add($"doors {open}"));
        Signals.Get<MagicWandEnableFrogsSignal>().AddListener(() => heard.Add("frogs"));

        _animator.Set("MagicWandGreen");
        _host.Play(WandMoves.Flick - 0.1f);
        Assert.Equal(["doors False"], heard);
        Assert.Equal([MagicWandType.Green], _raccoon.Wands.Where(wand => wand.wandObj.ActiveInTree).Select(wand => wand.type));

        _host.Play(0.2f);
        Assert.Equal(["doors False", "frogs"], heard);

        _host.Play(14);
        Assert.Equal(["doors False", "frogs", "doors True"], heard);
        Assert.DoesNotContain(_raccoon.Wands, wand => wand.wandObj.ActiveInTree);
    }

    [Fact]
    public void The_yellow_wand_goes_where_the_child_draws()
    {
        _animator.Set("MagicWandYellow");
        _host.Play(6.5f);
        var wand = _raccoon.Wands.First(wand => wand.type == MagicWandType.Yellow).wandObj.Transform;

        var finger = new Driver();
        finger.Send(PointerInputKind.Down, (1800, 500));
        _host.Play(0.6f);
        Assert.True(wand.Position.X > 1);

        finger.Send(PointerInputKind.Move, (100, 500));
        _host.Play(0.6f);
        Assert.True(wand.Position.X < 0);
    }

    /// <summary>Without the eyelids: the raccoon blinks.</summary>
    private string Seen() => string.Join('\n',
        Parts(_raccoon.Body).Where(part => part.ActiveInTree).Select(part => part.Path).Where(path => !path.Contains("lids")));

    private string Pose() => string.Join('\n',
        Parts(_raccoon.Body).Where(part => part.Get<Figure>() == null).Select(part => part.Transform).Select(part => (part.SceneObject.Path,
        part.SceneObject.Active, part.LocalPosition, part.LocalAngles, part.Scale, part.Get<Renderer>()?.Color,
        part.Get<Renderer>()?.Order)));

    private static IEnumerable<SceneObject> Parts(SceneObject whole) =>
        whole.Transform.Children.SelectMany(child => Parts(child.SceneObject)).Prepend(whole);
}
