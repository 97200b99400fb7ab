namespace Playhouse.Games.MagicSchool;

/// <summary>The screen on which the child picks a food to catch on the broom.</summary>
public sealed class FoodScreen : ChoiceScreen
{
    // The flight may have been left since the screen was asked for.
    protected override void OnDarkened() => FlightEvents.instance?.ResetGame.Raise();
}
