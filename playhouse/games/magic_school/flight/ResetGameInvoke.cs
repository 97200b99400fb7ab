namespace Playhouse.Games.MagicSchool;

/// <summary>Lets the child choose a food again, for another flight.</summary>
public sealed class ResetGameInvoke : Component
{
    /// <summary>The flight's parts begin anew by themselves. What else moves, such as the panel on its way down, is left to finish.</summary>
    public void ResetGame() => FlightEvents.instance!.ShowFoodScreen.Raise();
}
