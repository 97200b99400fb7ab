using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>
/// Creates a car with its driver, on its way to a place, when a scene is opened directly, without a choice in the street.
/// </summary>
internal sealed class DefaultCar : Component
{
    private static readonly PerRun<CarModel?> _chosen = new();

    /// <summary>Names the car and its place for the scene that opens next. A race asks for the place before it opens.</summary>
    public static void Choose(string car = "Taxi", string place = "Town")
    {
        _chosen.Value = CarTemplates.All.Single(model => model.Name == car);
        var way = RacePlaces.All.Single(known => known.Name == place);
        UserPreferences.Instance.currentGameLocation = way.Finish;
        UserPreferences.Instance.currentGameLocationBackground = way.Background;
    }

    protected override void OnWake()
    {
        if (_chosen.Value is { } car && CarManager.instance!._carInMemory.Alive() == null)
            Bring(car);
        _chosen.Value = null;
    }

    private static void Bring(CarModel model)
    {
        UserPreferences.Instance.GarageName = model.World;
        var car = Templates.Find(model.Key)!.MakeWithArt(Scenes.Permanent.Root);
        CarData.instance!.Keep(car);
        // The driver wakes only in a car that is seen.
        car.Active = true;
        Templates.Find(CarWorld.Of(model.World).Driver)!.MakeWithArt(car.Child(ConstantsCars.Hero)!);
        car.Get<CarView>()!.isHeroLoaded = true;
        CarManager.instance!.SaveCar();
        car.Active = false;
    }
}
