namespace Playhouse.Games.MagicSchool;

/// <summary>Lets the child choose a food again, for another flight.</summary>
public sealed class ResetGameInvoke : Component
{
    /// <summary>Ends no tween: those of the flight are over by then, and the panel may still be on its way down.</summary>
    public void ResetGame() => FlightEvents.instance!.ShowFoodScreen.Raise();
}
