using Playhouse.Games.Cars;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Plays the cars' game in its own scenes.</summary>
public abstract class CarsGameTests : GameTests
{
    private protected static readonly string _street = ConstantsCars.GetScenePathByName("OutDoorHD");
    private protected static readonly string _garage = ConstantsCars.GetScenePathByName(ConstantsCars.GarageStandardScene);
    private protected static readonly string _arena = ConstantsCars.GetScenePathByName("Garage_Monstertrucks");
    private protected static readonly string _map = ConstantsCars.GetScenePathByName(ConstantsCars.MapScene);
    private protected static readonly string _race = ConstantsCars.GetScenePathByName(ConstantsCars.CityScene);

    /// <summary>By the corner button, once it answers.</summary>
    private protected void StepBack()
    {
        Running.Play(0.8f);
        Running.Tap(Director.Corner.Button);
    }
}
