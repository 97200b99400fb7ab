namespace Playhouse.Books;

// How a mesh shows what a child has painted on the printed sheet of an augmented book.
public partial class MeshComponent
{
    /// <summary>What was left white there takes the colors around it.</summary>
    internal bool autoFill;

    /// <summary>It shows the painting that comes with the book.</summary>
    private bool _isPainted;

    private string PaintedShader => node!.player.arDefaultPainting ? "ARPaintDefault" : autoFill ? "ARPaintAutoFill" : "ARPaint";

    /// <summary>Turns places on its own part of the sheet, which its second coordinates are, into places on the whole one.</summary>
    private void FindOnSheet(Table record)
    {
        if (record.GetTable("augmented_paint") is not { } paint)
            return;
        _isPainted = node!.player.arDefaultPainting;
        var sheet = node.scene.data.Get("augmented_paint_size", Vector2.Zero);
        if (record.GetArray<Vector2>("uv1") is not { } own || sheet.X == 0 || sheet.Y == 0)
            return;
        var (scale, place) = (paint.Get("scale", Vector2.Zero), paint.Get("position", Vector2.Zero));
        var farthest = paint.Get("size", Vector2.Zero) - Vector2.One;
        var (sin, cos) = MathF.SinCos(paint.GetFloat("angle", 0) * Calc.ToRadians);
        record["uv1"] = Array.ConvertAll(own, uv =>
        {
            // Sheets are measured from their upper left corner.
            var (x, y) = (farthest.X * uv.X, farthest.Y * (1 - uv.Y));
            var turned = new Vector2(cos * x - sin * y, sin * x + cos * y);
            return new Vector2((place.X + scale.X * turned.X) / sheet.X, 1 - (place.Y + scale.Y * turned.Y) / sheet.Y);
        });
    }

    private void TakePainting()
    {
        if (_isPainted)
            node!.scene.ShowPaintingOn(node.id, Materials);
    }
}
