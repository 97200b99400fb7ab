/*
 * Fades the sky and the far island tint to its own palette while a boat is inside, and on exit
 * back to those of the current time of the day.
 */
namespace Playhouse.Games.Boats;

/// <summary>Gives a stretch of the way sky colors of its own.</summary>
public sealed class ChangeSkyFade : BoatDetection
{
    internal SkyColorGradientPalete _colors = new();
    internal float _transition = 3;

    private bool _entered;

    protected override void OnBoatEnter(BoatDrag boat)
    {
        _entered = true;
        // Not as default, or the fade on exit would have nothing else to return to.
        SkyFade.instance?.Change(_transition, _colors, asDefault: false);
        DayNightController.instance?.ChangeFarIslandColor(_colors.farIsland);
    }

    protected override void OnBoatStay(BoatDrag boat)
    {
        // Catches a boat that is inside without an enter having been handled; the flag keeps the
        // fade from restarting on later calls.
        if (!_entered)
            OnBoatEnter(boat);
    }

    protected override void OnBoatExit(BoatDrag boat)
    {
        _entered = false;
        SkyFade.instance?.Change(_transition);
        if (DayNightController.instance is { } day)
            day.ChangeFarIslandColor(day.GetCurrentFarIslandColor());
    }
}
