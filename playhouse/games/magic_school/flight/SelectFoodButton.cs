namespace Playhouse.Games.MagicSchool;

/// <summary>Chooses a food for the flight. It outlives the flights, so it looks for the present one each time.</summary>
public sealed class SelectFoodButton : Component
{
    private const float PauseSeconds = 2;

    internal Food food = new();

    /// <summary>Nothing if another one was tapped just before.</summary>
    public void SelectFood()
    {
        if (FlightEvents.instance is not { canSelectFood: true } flight)
            return;
        flight.canSelectFood = false;
        flight.SetCurrentObject(food);
        flight.SelectItem.Raise();
        EarnedElement.HidePanel();
        Delay(EnableFoodSelect, PauseSeconds);
    }

    public void EnableFoodSelect()
    {
        if (FlightEvents.instance is { } flight)
            flight.canSelectFood = true;
    }
}
