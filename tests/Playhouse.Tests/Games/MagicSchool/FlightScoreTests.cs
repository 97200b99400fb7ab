using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>How food is counted.</summary>
public sealed class FlightScoreTests : FlightTests
{
    [Theory]
    [InlineData("1 1 1 1 1 1 1 1 1 1", true)]
    [InlineData("1 1 1 1 1 1 1 1 1", false)]
    [InlineData("3 3 3 1", true)]
    [InlineData("3 3 2 3 2", true)]
    public void Ten_foods_fill_the_bar_once_however_fast_they_are_caught(string groups, bool isEnough)
    {
        Rest();
        var filled = 0;
        Flight.BarFilled.Add(() => filled++);
        foreach (var group in groups.Split(' '))
        {
            Flight.ShowNumber.Raise(int.Parse(group));
            Running.Play(0.3f);
        }
        Running.Play(6);
        Assert.Equal(isEnough ? 1 : 0, filled);
        Assert.Equal(groups.Split(' ').Sum(int.Parse) / 10f, Flight.currentScore, 1e-4f);
    }

    [Fact]
    public void A_group_counts_when_its_number_lands_or_when_the_next_of_its_size_needs_it()
    {
        Rest();
        Flight.ShowNumber.Raise(3);
        Running.Play(2.4f);
        Assert.Equal(0, Flight.currentScore);
        Flight.ShowNumber.Raise(3);
        Assert.Equal(0.3f, Flight.currentScore, 1e-4f);
        Flight.ShowNumber.Raise(2);
        Running.Play(2.55f);
        Assert.Equal(0.8f, Flight.currentScore, 1e-4f);
        Running.Play(1);
        Assert.Equal(0.8f, Part<Slider>().Value, 1e-3f);
    }

    [Fact]
    public void Once_there_is_enough_nothing_more_is_caught_or_hit()
    {
        Rest();
        Flight.UpdateScore(10);
        var news = 0;
        Flight.CollectItem.Add(() => news++);
        Flight.HitObstacle.Add(() => news++);
        Catch(2);
        HitCloud();
        Assert.Equal(0, news);
    }

    [Fact]
    public void Two_picks_at_once_begin_one_flight_whose_bar_first_shows_what_it_is_for()
    {
        OpenFlight();
        var (picks, filled, slider) = (0, 0f, Part<Slider>());
        Flight.SelectItem.Add(() => picks++);
        slider.Changed.Add(value => filled = MathF.Max(filled, value));
        ChooseCake();
        ChooseCake();
        PlayUntil(() => Flight.IsFlying);
        Assert.Equal((1, 1, 0, true), (picks, filled, slider.Value, Flight.canSelectFood));
        Assert.Equal((700, 30), (Part<ProgressBar>().selectedItemContainer.AnchoredPosition.X, Part<ProgressBar>().selectedItemContainer.Angle));
    }

    /// <summary>The raccoon flies where there is no food.</summary>
    private void Rest()
    {
        TakeOff();
        Running.Press((100, 100));
        Running.Play(1);
    }
}
