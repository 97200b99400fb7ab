using Playhouse.Games.MagicSchool;
using Playhouse.Shell;
using SoundPlayer = Playhouse.Games.MagicSchool.SoundPlayer;
using URandom = Playhouse.Games.MagicSchool.URandom;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class SchoolHelperTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(1, 3, new[] { 1, 2, 3 })]
    [InlineData(3, 3, new[] { 3 })]
    [InlineData(5, 2, new[] { 2 })]
    public void All_numbers_come_before_one_repeats_and_any_may_be_the_first(int min, int max, int[] range)
    {
        var firsts = new HashSet<int>();
        for (var run = 0; run < 40; run++)
        {
            var random = new URandom(min, max);
            Assert.Equal((-1, -1), (random.last, random.next));
            int[] drawn = [.. Enumerable.Range(0, 30).Select(_ => random.Next())];
            Assert.All(drawn.Chunk(range.Length), round => Assert.Equal(range, round.Order()));
            if (range.Length > 1)
                Assert.All(drawn.Zip(drawn.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
            firsts.Add(drawn[0]);
        }
        Assert.Equal(range.Length, firsts.Count);
    }

    [Fact]
    public void What_lies_behind_a_screen_is_covered_until_the_last_one_has_gone()
    {
        var blocker = _host.Root.Add("Blocker").Add(new BoxCollider());
        _host.Root.Add("Screens", new UIController(),
            new TouchStateSwitcher { _touchBlocker = blocker, _delayToEnable = 0.2f, _delayToDisable = 0.1f });
        _host.Play(0.3f);
        Assert.False(blocker.Enabled);

        Signals.Get<ScreenShowedSignal>().Dispatch();
        Signals.Get<ScreenShowedSignal>().Dispatch();
        _host.Play(0.3f);
        Signals.Get<HideActiveScreenSignal>().Dispatch();
        _host.Play(0.3f);
        Assert.True(blocker.Enabled);

        Signals.Get<HideActiveScreenSignal>().Dispatch();
        _host.Play(0.3f);
        Assert.False(blocker.Enabled);

        Signals.Get<ScreenShowedSignal>().Dispatch();
        Signals.Get<HideActiveScreenSignal>().Dispatch();
        _host.Play(0.5f);
        Assert.False(blocker.Enabled);
    }

    [Fact]
    public void An_event_comes_again_and_again_until_it_is_stopped()
    {
        var times = new List<int>();
        var bell = new RepetitiveDelayedEventInvoke { _invokeOnStart = true, _startDelay = 2 };
        bell.Event.Add(() => times.Add((int)MathF.Round(Clock.Time)));
        _host.Root.Add("Bell", bell);
        _host.Play(13);
        bell.StopRepetitiveInvoke();
        _host.Play(10);

        Assert.Equal([2, 7, 12], times);
    }

    [Fact]
    public void A_trail_keeps_its_newest_points_and_shrinks_while_what_it_follows_rests()
    {
        var comet = _host.Root.Add("Comet");
        var line = new LineRenderer();
        _host.Root.Add("Trail", line, new TrailRendererSpaceChanger
        {
            objToFollow = comet.Transform,
            _myLine = line,
            _limitTrailLength = true,
            _maxPositions = 5,
        });
        for (var x = 1; x <= 9; x++)
        {
            comet.Transform.LocalPosition = (x, 0);
            _host.Frame();
        }
        Assert.Equal([5, 6, 7, 8, 9], line.Points.Select(point => point.X));

        _host.Frame();
        _host.Frame();
        Assert.Equal([7, 8, 9], line.Points.Select(point => point.X));
        _host.Play(0.2f);
        Assert.Empty(line.Points);
    }

    [Theory]
    [InlineData("Sun, 27 Dec 2026 09:05:00 GMT", true)]
    [InlineData("27.12.2026", false)]
    [InlineData(null, false)]
    public void The_date_is_taken_only_from_a_header_that_tells_one(string? header, bool isRead)
    {
        var time = _host.Root.Add("Time").Add(new DateTimeLoader());
        Assert.Equal(isRead, time.Read(header));
        Assert.Equal(isRead ? new DateTime(2026, 12, 27, 9, 5, 0) : default, time.CurrentDateTime);
    }

    [Fact]
    public void A_day_has_passed_at_midnight() =>
        Assert.Equal(1, DateTimeLoader.GetPassedDays(new(2026, 12, 27, 0, 1, 0), new(2026, 12, 26, 23, 59, 0)));

    [Theory]
    [InlineData("")]
    [InlineData("http://example.org/")]
    public void Without_a_safe_address_nobody_is_asked_for_the_date(string address)
    {
        bool? answer = null;
        _host.Root.Add("Time").Add(new DateTimeLoader { _webRequestPath = address }).RequestCurrentDateTime(isNew => answer = isNew);
        Assert.False(answer);
    }

    [Fact]
    public void Sounds_are_played_by_their_place_in_a_list_and_by_their_file_alone()
    {
        var owl = SoundClip.FromSamples("owl", new float[Mixer.Rate]);
        var birds = _host.Root.Add("Birds").Add(new SoundSet { Variations = [owl] });
        var player = _host.Root.Add("Player").Add(new SoundPlayer
        {
            _soundPlayerItems = [new(new("Birds", "night/forest/owl.wav"), Volume: 0.5f)],
        });

        player.PlaySound(-1);
        player.PlaySound(1);
        Assert.False(birds.IsPlaying);
        player.PlaySound(0);
        Assert.True(birds.IsPlaying);
        player.StopSoundGroup(0);
        Assert.False(birds.IsPlaying);
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Theory]
    [InlineData(4f / 3, ScreenType.Type4x3)]
    [InlineData(1.6f, ScreenType.Type4x3)]
    [InlineData(16f / 9, ScreenType.Type16x9)]
    [InlineData(2.1f, ScreenType.Type16x9)]
    [InlineData(19.5f / 9, ScreenType.Type19_5x9)]
    public void A_pictures_shape_is_one_of_three(float aspect, ScreenType type) => Assert.Equal(type, ScreenTypeDefiner.Of(aspect));

    [Fact]
    public void Of_containers_that_are_kept_only_the_first_stays()
    {
        var first = _host.Root.Add("First", new RateDontDestroyOnLoadContainer());
        var second = _host.Root.Add("Second", new RateDontDestroyOnLoadContainer());
        Assert.Equal((Scenes.Permanent, true), (first.Scene, second.IsGone));
    }
}
