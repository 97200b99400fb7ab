using Director;
using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What each element does to the raccoon itself, without the hall.</summary>
public sealed class AnswerMoveTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly SceneObject _hero;
    private readonly SchoolRaccoon _raccoon;
    private readonly Animator _animator;

    public AnswerMoveTests()
    {
        Content.Load("magic_school", "clothes", "shared");
        _host.Frame();
        _host.Root.Add(SchoolSounds.Hero, new SoundSet
        {
            Variations = [.. HeroVoice.Group.SoundNames.Select(sound => Content.Sound($"magic_school/{sound.NameToPlay}"))],
        });
        _host.Root.Add("Camera", at: (0, 0, -10), new Camera { Size = 6 });
        _raccoon = new SchoolRaccoon();
        _hero = _host.Root.Add("Hero", at: (0, -4.5f));
        _hero.Add(_raccoon.Body);
        _animator = _raccoon.Body.Get<Animator>()!;
        _raccoon.Body.Add(new HeroMagicWands { _wands = _raccoon.Wands });
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(AnswerTests.Elements), MemberType = typeof(AnswerTests))]
    public void An_answer_takes_its_time_and_leaves_nothing_also_when_it_is_broken_off(string element)
    {
        var (atLeast, atMost) = element.StartsWith("MagicWand") ? (12f, 15f) : (3.5f, 6.1f);
        var seen = Seen();
        _animator.Set(element);
        _host.Play(atLeast);
        Assert.Equal(0, Garbage.Of(_host.Frame));
        Assert.False(_animator.IsIn(HeroStateMachine.Answered));
        for (var waited = atLeast; waited < atMost && !_animator.IsIn(HeroStateMachine.Answered); waited += 0.1f)
            _host.Play(0.1f);
        Assert.True(_animator.IsIn(HeroStateMachine.Answered));
        _host.Play(0.3f);
        Assert.Equal(seen, Seen());

        var pose = PoseAfterReset();
        for (var moment = 0.7f; moment < atLeast; moment += atLeast / 5)
        {
            _animator.Set(element);
            _host.Play(moment);
            Assert.Equal(pose, PoseAfterReset());
        }
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Fact]
    public void Soot_blackens_its_fur_until_it_shakes_it_off()
    {
        _raccoon.Body.Add(new HeroColorChange
        {
            _heroRenderers = _raccoon.Fur,
            _defaultHeroColors = HeroColors.Default,
            _blackHeroColors = HeroColors.Black,
        });
        _animator.Set("CrystalsOrange");
        foreach (var colors in (HeroColorContainer[])[HeroColors.Default, HeroColors.Black, HeroColors.Default])
        {
            _host.Play(1.5f);
            Assert.All(_raccoon.Fur._headRenderers, fur => Assert.Equal(colors.headColor, fur.Color));
        }
    }

    [Theory]
    [InlineData(0, -5, 1)]
    [InlineData(10.5f, -2.2f, 0.7f)]
    [InlineData(-10.5f, -4, 0.9f)]
    public void Wherever_it_stands_the_giants_face_fills_the_picture(float x, float y, float size)
    {
        (_hero.Transform.Position, _hero.Transform.Scale) = ((x, y), (size, size, 1));
        _animator.Set("CrystalsGreen");
        _host.Play(3.6f);

        var eyes = (_raccoon.Body.Find("eye-left")!.Transform.Position + _raccoon.Body.Find("eye-right")!.Transform.Position) / 2;
        Assert.InRange(eyes.X, -1.5f, 1.5f);
        Assert.InRange(eyes.Y, -2, 2);
        Assert.InRange(_raccoon.Body.Find("face")!.Transform.World.XAxis.Length, 3, 4);
    }

    [Theory]
    [InlineData(-8)]
    [InlineData(8)]
    public void It_comes_back_on_the_side_where_there_is_room(float x)
    {
        _hero.Transform.Position = (x, -4.5f);
        _animator.Set("CrystalsMixColor");
        _host.Play(4.8f);

        var head = _raccoon.Body.Find("head")!;
        Assert.True(head.ActiveInTree);
        Assert.InRange(MathF.Abs(head.Transform.Position.X), 4, 7);
    }

    [Fact]
    public void The_magic_begins_with_the_flick_of_its_wand_behind_closed_doors()
    {
        var heard = new List<string>();
        Signals.Get<ToggleDoorsStateSignal>().AddListener(open => heard.Add($"doors {open}"));
        Signals.Get<MagicWandEnableFrogsSignal>().AddListener(() => heard.Add("frogs"));

        _animator.Set("MagicWandGreen");
        _host.Play(WandCommonAnimations.Flick - 0.1f);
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

    private string PoseAfterReset()
    {
        _animator.Reset();
        _host.Frame();
        _animator.Reset();
        return string.Join('\n', Parts(_raccoon.Body).Where(part => part.ActiveInTree).Select(part =>
            (part.Path, part.Transform.LocalPosition, part.Transform.Angle, part.Transform.Scale, part.Get<Renderer>()?.Color,
            part.Get<Renderer>()?.Order)));
    }

    private static IEnumerable<SceneObject> Parts(SceneObject whole) =>
        whole.Transform.Children.SelectMany(child => Parts(child.SceneObject)).Prepend(whole);
}
