using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class PotionsBrewingTests : PotionsTests
{
    [Fact]
    public void Each_of_three_rounds_gives_its_potion_though_one_between_them_is_spoiled()
    {
        foreach (var (potion, spoils) in new[] { (Blue, false), (Mixed, true), (Mixed, false), (Blue, false) })
        {
            Pick(potion);
            Assert.InRange(Right.Length, 5, 8);
            if (spoils)
                Tap(Wrong);
            TapAllRight();
            PlayUntil(() => IsChoosing, seconds: 4);
            Running.Play(0.5f);
        }

        Assert.Equal(["1 PotionsBlue", "1 PotionsMixColor", "1 PotionsBlue"], Earned);
    }

    [Fact]
    public void A_spoiled_potion_stays_spoiled_whatever_lands_later()
    {
        Pick(Blue);
        foreach (var fruit in Right[1..])
            Tap(fruit);
        Running.Play(1);
        Tap(Wrong);
        Running.Play(0.3f);
        Signals.Get<DropFruitSignal>().Dispatch(Right.Single());
        PlayUntil(() => IsChoosing, seconds: 4);

        Assert.Empty(Earned);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_potion_that_is_picked_before_the_room_is_ready_can_be_brewed(bool isSpoiled)
    {
        Pick(Blue);
        if (isSpoiled)
            Tap(Wrong);
        TapAllRight();
        PlayUntil(() => IsChoosing, seconds: 4);
        Earned.Clear();

        Pick(Mixed);
        Running.Play(1);
        Assert.InRange(Right.Length, 5, 8);
        TapAllRight();
        Running.Play(1);

        Assert.Equal(["1 PotionsMixColor"], Earned);
    }

    [Fact]
    public void Two_picks_at_once_start_one_round_and_both_work_again_when_the_child_comes_back()
    {
        var rounds = 0;
        Signals.Get<PotionsStartTheGameSignal>().AddListener(() => rounds++);

        Blue.Get<PotionsPopupButton>()!.SetUpAndStartTheGame();
        Mixed.Get<PotionsPopupButton>()!.SetUpAndStartTheGame();
        Assert.Equal(1, rounds);

        foreach (var potion in new[] { Mixed, Blue })
        {
            EnterAnew();
            Pick(potion);
            Tap(Right[0]);
        }
        Assert.Equal(3, rounds);
    }

    [Fact]
    public void The_soup_takes_its_color_from_two_fruits_and_loses_it_to_a_wrong_one()
    {
        var boils = 0;
        Cauldron.Boiling.Add(() => boils++);
        Pick(Blue);

        Color[] soups = [Brew(Right[0]), Brew(Right[0]), Brew(Right[0]), Brew(Wrong)];

        Assert.Equal([_blue.WithAlpha(0.5f), _blue, _blue, _bad], soups);
        Assert.Equal(2, boils);
        PlayUntil(() => IsChoosing);
        Running.Play(1.5f);
        Assert.Equal(_clear, Cauldron._soupSprite.Color);
    }

    [Theory]
    [InlineData(PotionColor.Cyan)]
    [InlineData(PotionColor.Universal)]
    public void A_potion_without_a_soup_of_its_own_leaves_it_as_it_is(PotionColor color)
    {
        Pick(Blue);
        Cauldron.GetPotionColor(color, isMix: false);
        Assert.Equal(_blue.WithAlpha(0.5f), Brew(Right[0]));
    }

    [Fact]
    public void The_soup_of_a_mixed_potion_changes_its_color_until_the_next_potion()
    {
        Pick(Mixed);
        Color[] soups = [Brew(Right[0]), Wait(3), Wait(3), Wait(3)];
        Assert.Equal([_blue, _yellow, _pink, _blue], soups.Select(soup => soup.WithAlpha(1)));

        TapAllRight();
        PlayUntil(() => IsChoosing);
        Running.Play(1.5f);
        Assert.Equal(_clear, Wait(3));
    }

    private Color Brew(PotionsFruit fruit)
    {
        Tap(fruit);
        return Wait(2);
    }

    private Color Wait(float seconds)
    {
        Running.Play(seconds);
        return Cauldron._soupSprite.Color;
    }
}
