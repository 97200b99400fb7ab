namespace Playhouse.Games.MagicSchool;

/// <summary>Chooses a food for the flight. It outlives the flights, so it looks for the present one each time.</summary>
public sealed class SelectFoodButton : Component
{
    private const float PauseSeconds = 2;
    private const float PanelSeconds = 0.3f;

    internal Food food = new();

    /// <summary>Nothing if another one was tapped just before.</summary>
    public void SelectFood()
    {
        if (FlightEvents.instance is not { canSelectFood: true } flight)
            return;
        flight.canSelectFood = false;
        flight.SetCurrentObject(food);
        flight.SelectItem.Raise();
        ScrollMenuDragManager.instance?.HideScrollMenuPanel(true, PanelSeconds);
        Delay(EnableFoodSelect, PauseSeconds);
    }

    public void EnableFoodSelect()
    {
        if (FlightEvents.instance is { } flight)
            flight.canSelectFood = true;
    }
}
