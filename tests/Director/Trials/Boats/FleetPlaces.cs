/*
 * Spreads the boats over two centered rows, and widens the camera's view with the number of
 * columns.
 */
using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>Shows all boats at once, in two rows.</summary>
internal static class FleetPlaces
{
    private const float Distance = 7;

    private static int Columns => (BoatTemplates.All.Count + 1) / 2;

    public static Camera MakeCamera() => new() { Size = 2.2f * Columns, Background = Color.Parse("#c9ecfb") };

    /// <summary>
    /// With 7 boats there are 4 columns, so boat 5 is in column 1 of the lower row, at X (1 - 1.5)
    /// * 7 = -3.5.
    /// </summary>
    public static Vector2 Of(int boat) => ((boat % Columns - (Columns - 1) / 2f) * Distance, boat < Columns ? 1.4f : -4.4f);
}
