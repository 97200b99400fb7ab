namespace Playhouse.Games.ColoringByTask;

/// <summary>A paint pot, which is closed once its color is used up.</summary>
internal sealed class ColoringButtonRichText : ColoringUIPaintButton
{
    internal DeactivationVisualization _deactivationVisualization = null!;

    public override void ConfigureColoringObject(PaintColorButtonValueType paint)
    {
        base.ConfigureColoringObject(paint);
        _deactivationVisualization.SetIdentifier(paint.IdentifiersData);
    }
}
