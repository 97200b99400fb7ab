namespace Playhouse.Shell;

/// <summary>Fades groups, such as a caption, as their platform comes to the middle.</summary>
public sealed class CanvasGroupAlphaModifier : OnScrollPropertyModifier
{
    internal OnScrollCanvasGroupProperty[] _canvasGroupProperties = [];

    public override void ChangeProperty(float percentage)
    {
        foreach (var property in _canvasGroupProperties)
            property._canvasGroup.Alpha = property.At(percentage);
    }
}
