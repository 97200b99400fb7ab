using Director;
using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Playhouse.Services;

namespace Playhouse.Tests.Games.Cars;

/// <summary>The whole game by pointer alone.</summary>
public sealed class CarsPlayTests : CarsGameTests
{
    [Fact]
    public void A_car_is_chosen_dressed_and_raced_to_both_places_and_stays_as_it_was_dressed()
    {
        Enter(GamesType.CarsGame);
        var sounds = LogSounds();
        Running.Tap("Taxi");
        PlayUntil(() => Running.IsIn(_garage));
        PlayUntil(() => !sounds.Missing("taxi-honk", "say-paint.en").Any());
        Running.Play(1.5f);
        Dress();
        var paint = CarView.instance!.MainTexture!.Pixels.ToArray();

        Race("Town");
        var first = Census.OfVisit();
        Race("Country");
        Race("Town");

        Assert.Empty(Census.OfVisit().Beyond(first));
        Assert.Equal(paint, CarView.instance.MainTexture!.Pixels.ToArray());
        Assert.Equal("cookie", CarView.instance.GetWheelKey(WheelPosition.Front));
        Assert.Single(CarView.instance.upgrades);
        Assert.Single(Scenes.FindAll<HeroAnimation>(Search.All));
        Running.Tap(Director.Corner.Button);
        PlayUntil(() => Running.IsIn(_street));
        GoHome();
        Assert.Empty(sounds.Missing("stick", "upgrade-on", "say-country.en", "cars-finish", "say-finish.en"));
        AssertNothingFailed();
    }

    /// <summary>Paints, and puts on a sticker, a wheel and a crown or what else is offered there.</summary>
    private void Dress()
    {
        Running.Tap("Color7");
        Running.Drag((700, 480), (1150, 470));
        GoOn();
        Running.Drag((1520, 130), (700, 450), seconds: 0.8f);
        GoOn();
        Running.Drag("cookie", ConstantsCars.FrontWheelName, seconds: 0.8f);
        GoOn();
        Running.Drag((1520, 130), (700, 600), seconds: 0.8f);
        Running.Play(1);
    }

    private void GoOn()
    {
        Running.Play(1);
        Running.Tap("Next");
        Running.Play(3);
    }

    /// <summary>From the garage's last department, and back to it.</summary>
    private void Race(string place)
    {
        while (Scenes.Find("Next") is { ActiveInTree: true })
            GoOn();
        Running.Tap("Race");
        Assert.True(SoundsPlayer.instance!.Get<SoundSource>()!.IsPlaying);
        PlayUntil(() => Running.IsIn(_map));
        Running.Play(0.5f);
        Running.Tap(place);
        PlayUntil(() => Running.IsIn(_race));
        Running.Play(4.5f);
        Running.Press((1900, 300));
        PlayUntil(() => Running.IsIn(_garage), seconds: 75);
        Running.Release();
        Running.Play(3);
    }
}
