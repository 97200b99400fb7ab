using Playhouse.Games.MagicSchool;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What potions do to the raccoon.</summary>
public sealed class PotionTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly SceneObject _raccoon;
    private readonly Animator _animator;

    public PotionTests()
    {
        Content.Load("magic_school/hero", "magic_school/panel", "shared/particles");
        _host.Frame();
        _host.Root.Add(SchoolSounds.Hero, new SoundSet
        {
            Variations = [.. HeroVoice.Group.SoundNames.Select(sound => Content.Sound($"magic_school/{sound.NameToPlay}"))],
        });
        _raccoon = _host.Root.Add(new SchoolRaccoon().Body);
        _animator = _raccoon.Get<Animator>()!;
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("PotionsOrange")]
    [InlineData("PotionsBlue")]
    [InlineData("PotionsYellow")]
    [InlineData("PotionsMixColor")]
    [InlineData("PotionsGreen")]
    [InlineData("PotionsPink")]
    [InlineData("PotionsPurple")]
    [InlineData("PotionsRed")]
    public void A_potion_works_for_some_seconds_and_leaves_nothing_also_when_it_is_broken_off(string potion)
    {
        var seen = Seen();
        _animator.Set(potion);
        _host.Play(3);
        Assert.False(_animator.IsIn(HeroMachine.Answered));
        for (var waited = 0f; waited < 3.1f && !_animator.IsIn(HeroMachine.Answered); waited += 0.1f)
            _host.Play(0.1f);
        Assert.True(_animator.IsIn(HeroMachine.Answered));
        Assert.Equal(seen, Seen());

        _animator.Reset();
        var pose = Pose();
        for (var moment = 0.7f; moment < 5; moment += 0.7f)
        {
            _animator.Set(potion);
            _host.Play(moment);
            _animator.Reset();
            Assert.Equal(pose, Pose());
        }
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    /// <summary>Without the eyelids: the raccoon blinks.</summary>
    private string Seen() =>
        string.Join('\n', Parts(_raccoon).Where(part => part.ActiveInTree && !part.Path.Contains("lids")).Select(part => part.Path));

    private string Pose() => string.Join('\n', Parts(_raccoon).Select(part => part.Transform).Select(part =>
        (part.SceneObject.Path, part.SceneObject.Active, part.LocalPosition, part.LocalAngles, part.Scale, part.Get<Renderer>()?.Color)));

    private static IEnumerable<SceneObject> Parts(SceneObject whole) =>
        whole.Transform.Children.SelectMany(child => Parts(child.SceneObject)).Prepend(whole);
}
