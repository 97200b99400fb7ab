using Playhouse.Games.MagicSchool;
using static Playhouse.Games.MagicSchool.DropObjectColor;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What the child sees beside the crystals.</summary>
public sealed class CrystalsSignsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(1, Red, 5, "#ff0000")]
    [InlineData(3, Rainbow, 1, "#ff00ff")]
    public void A_term_shows_its_crystal_and_its_number_in_one_color(int term, DropObjectColor crystal, int amount, string tint)
    {
        var part = _host.Root.Add("Part").Add(new CrystalsScrollPart
        {
            _partIndex = term,
            _colors = new() { [Red] = Color.Parse("#ff0000"), [Rainbow] = Color.Parse("#ff00ff") },
            _crystals = [.. new[] { Red, Blue, Rainbow }.Select(color => AddPicture($"{color}").Add(new DragObject { color = color }))],
            _numbers = [.. Enumerable.Range(1, 5).Select(number => AddPicture($"{number}").Transform)],
        });

        Signals.Get<TargetColorsAndAmountSignal>().Dispatch(new(Red, Blue, Rainbow), new(5, 2, 1));

        Assert.Equal(crystal, Assert.Single(part._crystals, shown => shown.SceneObject.Active).color);
        var number = Assert.Single(part._numbers, shown => shown.SceneObject.Active);
        Assert.Equal(($"{amount}", Color.Parse(tint)), (number.SceneObject.Name, number.Get<SpriteRenderer>()!.Color));
    }

    [Fact]
    public void A_check_mark_grows_each_time_that_its_term_is_exact_and_a_reset_takes_it_away_at_once()
    {
        var mark = _host.Root.Add("Mark").Add(new CrystalsCheckMarks { _checkMarkIndex = 2 });
        var signs = 0;
        mark.ReadySign.Add(() => signs++);
        mark.ResetCheckMark();
        foreach (var (isComplete, size, heard) in new[] { (true, 0.8f, 1), (true, 0.8f, 1), (false, 0, 1), (true, 0.8f, 2) })
        {
            Signals.Get<SetCheckMarkSignal>().Dispatch(2, isComplete);
            Signals.Get<SetCheckMarkSignal>().Dispatch(1, !isComplete);
            _host.Play(0.7f);
            Assert.Equal((size, heard), (mark.Transform.Scale.X, signs));
        }

        mark.SetCheckMarkReady(2, false);
        _host.Play(0.1f);
        Signals.Get<ResetTheGameSignal>().Dispatch();
        _host.Play(0.1f);
        Assert.Equal(0, mark.Transform.Scale.X);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Stars_twinkle_by_turns_and_a_single_one_by_itself(int count)
    {
        Transform[] stars = [.. Enumerable.Range(1, count).Select(number => _host.Root.Add($"Star {number}").Transform)];
        _host.Root.Add("Sky", new CrystalStars { _stars = stars });
        var twinkles = new List<Transform>();
        Transform? last = null;
        for (var time = 0f; time < 60; time += 0.5f)
        {
            _host.Play(0.5f);
            var star = Array.Find(stars, star => star.Scale.X > 0);
            if (star != null && last == null)
                twinkles.Add(star);
            last = star;
        }

        Assert.InRange(twinkles.Count, 14, 30);
        Assert.Equal(count, twinkles.Distinct().Count());
        Assert.All(twinkles.Zip(twinkles.Skip(1)), pair => Assert.Equal(count == 1, pair.First == pair.Second));
    }

    private SceneObject AddPicture(string name) => _host.Root.Add(name, new SpriteRenderer());
}
