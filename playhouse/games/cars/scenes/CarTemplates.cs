/*
 * Lists the cars as data and wraps each in a template that can make it. CarWorld picks the cars of
 * its garage from the list by World, while StreetCar finds a car's template by the model's Key, so
 * both sides rest on that key. Listing builds no car: CarBuilder.Make runs only when a template's
 * factory is called.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The cars to choose from.</summary>
internal static class CarTemplates
{
    /// <summary>
    /// Each read makes the list and its models anew. A car's World must be listed in CarWorld, or
    /// CarWorld.Of throws when the street looks up the platform.
    /// </summary>
    public static IReadOnlyList<CarModel> All =>
    [
        new("Taxi", "taxi", IslandType.Standart)
        {
            // What is left out keeps CarModel's defaults: here torque 500, lean 1700, top speed
            // 2000 and pitch 1. The cars that drive all wheels set a torque of 200 or 300 instead.
            Drive = DriveUnit.RearWheeDrive, Wheels = "wheel-taxi",
            Aerial = (-3.7f, 1), Call = "taxi-honk",
        },
        new("FireEngine", "fire-engine", IslandType.Standart)
        {
            Drive = DriveUnit.AllWheelDrive, Torque = 200, Lean = 2600, Wheels = "wheel-rescue",
            Aerial = (-5.1f, 1.8f), Call = "fire-siren", Pitch = 0.85f,
        },
        new("Snail", "snail", IslandType.Standart)
        {
            Drive = DriveUnit.FrontWheeDrive, MaxSpeed = 1060, Lean = 1050, Wheels = "wheel-snail", WheelScale = 0.8f,
            Call = "snail-squeak", Pitch = 1.4f,
        },
        new("FrogTruck", "frog-truck", IslandType.Monstertrucks)
        {
            Drive = DriveUnit.AllWheelDrive, Torque = 300, Lean = 2200, Wheels = "wheel-monster", WheelScale = 1.1667f,
            Aerial = (-2.4f, 0), Call = "frog-croak", Pitch = 0.75f,
        },
        new("TigerTruck", "tiger-truck", IslandType.Monstertrucks)
        {
            Drive = DriveUnit.RearWheeDrive, Lean = 2200, Wheels = "wheel-monster-star", WheelScale = 1.1667f,
            Aerial = (-3.4f, 0), Call = "tiger-purr", Pitch = 0.7f,
        },
        new("Ghost", "ghost", IslandType.Halloween)
        {
            Drive = DriveUnit.RearWheeDrive, MaxSpeed = 2180, Wheels = "wheel-pumpkin", WheelScale = 0.9167f,
            Call = "ghost-giggle", Pitch = 1.2f, Extras = GhostParts.AddTo,
        },
        new("SkiCar", "ski-car", IslandType.Christmas)
        {
            Drive = DriveUnit.AllWheelDrive, Torque = 300, Lean = 1000, Wheels = "ski-wood",
            Call = "ski-jingle", Pitch = 1.1f, Extras = SkiParts.AddTo,
        },
        new("Mixer", "mixer", IslandType.City)
        {
            Drive = DriveUnit.AllWheelDrive, Torque = 200, Lean = 2600, Wheels = "wheel-mixer",
            Call = "mixer-rumble", Pitch = 0.8f, Extras = ConcreteMixer.AddTo,
        },
        new("Digger", "digger", IslandType.Special)
        {
            Drive = DriveUnit.AllWheelDrive, Torque = 300, Lean = 2000, MaxSpeed = 1700, Wheels = "wheel-sprocket", WheelScale = 0.8333f,
            Call = "digger-beep", Pitch = 0.85f, Extras = Digger.AddTo,
        },
        new("Aquarium", "aquarium", IslandType.Zoo)
        {
            Drive = DriveUnit.AllWheelDrive, Torque = 300, MaxSpeed = 2450, Lean = 1500, Wheels = "wheel-shell", WheelScale = 0.8f,
            Call = "aquarium-bubbles", Pitch = 1.1f, Extras = Aquarium.AddTo,
        },
    ];

    /// <summary>
    /// The query is lazy, so each pass makes new templates. The taxi's lists cars/taxi beside the
    /// wheels' and exhaust's folders, which every car needs.
    /// </summary>
    public static IEnumerable<GameTemplate> AsTemplates =>
        from model in All
        let folders = (string[])[$"cars/{model.Drawing}", "cars/wheels", "cars/exhaust"]
        select new GameTemplate(model.Key, () => CarBuilder.Make(model)) { ArtFolders = folders };
}
