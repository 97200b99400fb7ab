using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>How one world of cars looks.</summary>
/// <param name="Wall">The drawing of its garage's wall.</param>
/// <param name="Plinth">The drawing below its garage's conveyor belt.</param>
/// <param name="Hat">The drawing of its driver's hat.</param>
/// <param name="Platform">The drawing of the platforms on which its cars stand in the street.</param>
internal sealed record CarWorld(IslandType Type, string Wall, string Plinth, string Hat, string Platform)
{
    public static IReadOnlyList<CarWorld> All =>
    [
        new(IslandType.Standart, "workshop-wall", "stand-frame", "hat-taxi", "platform"),
        new(IslandType.Monstertrucks, "workshop-arena-wall", "stand-frame-arena", "hat-racer", "platform-arena"),
        new(IslandType.City, "workshop-city-wall", "stand-frame-city", "hat-city", "platform-site"),
        new(IslandType.Special, "workshop-special-wall", "stand-frame-special", "hat-special", "platform-site"),
        new(IslandType.Christmas, "workshop-christmas-wall", "stand-frame-christmas", "hat-christmas", "platform-snow"),
        new(IslandType.Halloween, "workshop-halloween-wall", "stand-frame-halloween", "hat-halloween", "platform-night"),
        new(IslandType.Zoo, "workshop-zoo-wall", "stand-frame-zoo", "hat-zoo", "platform-sea"),
    ];

    /// <summary>The key of its driver's template.</summary>
    public string Driver => $"Cars/Driver/{Type}";

    public IEnumerable<CarModel> Cars => CarTemplates.All.Where(car => car.World == Type);

    public static CarWorld Of(IslandType type) => All.Single(world => world.Type == type);
}
