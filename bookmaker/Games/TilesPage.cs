namespace Bookmaker;

/// <summary>A picture over a page whose tiles have turned, each by some quarters. Taps turn them back.</summary>
public abstract class TilesPage : TurningGamePage
{
    private const int Width = 1024;
    private const int Height = 768;

    /// <summary>
    /// The tiles as text: "o" turns. "." stays as it is, which suits sky and water: every tile that turns should show which way is up.
    /// </summary>
    protected abstract string Tiles { get; }

    internal override string Game => "pipe";

    /// <summary>The drawing, four to three for square tiles in four columns and three rows.</summary>
    protected void Picture(string drawing) => Record["image"] = KeepPicture(drawing);

    internal override void Describe(Table scene)
    {
        base.Describe(scene);
        var cells = CellMap.Read(this, Tiles);
        if (!scene.ContainsKey("image"))
            throw Fault("its tiles need a Picture");
        (scene["columns"], scene["rows"]) = (cells.Columns, cells.Rows);
        (scene["width"], scene["height"]) = (Width, Height);
        scene["empty_cells"] = Array.ConvertAll(cells.Where(static cell => cell == '.'), static cell => cell + 1);
    }
}
