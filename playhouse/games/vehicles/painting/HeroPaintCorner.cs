using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>The paint department for a vehicle in which its hero sits: fewer tools leave his face free, and fingers reach him.</summary>
internal static class HeroPaintCorner
{
    private static readonly string[] _tools = ["brush", "pencil", "spray", "splash", "stars", "roller", "rainbow"];

    /// <param name="board">The drawing that hangs behind the tools.</param>
    public static PaintDepartment Make(string board)
    {
        var paint = PaintCorner.Make(_tools, new Sponge { returnsBrush = true }, railX: 2.1f, board);
        paint.paintCarMesh.Add(new PaintTouchFilter { _answers = static part => part.GetAbove<IPaintedHero>() != null });
        return paint;
    }
}
