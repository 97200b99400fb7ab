namespace Playhouse.Gameplay;

/// <summary>Notes how rectangles lie, and puts them back later.</summary>
public class RectsPositionSaver : Component
{
    /// <summary>Without any, it takes all active ones of all scenes when it saves.</summary>
    protected internal LayoutRect?[]? rectTransforms;

    /// <summary>One for each rectangle.</summary>
    protected List<RectProperty> canvasProperties = [];

    public virtual void SaveProperties()
    {
        if (rectTransforms?.FirstOrDefault().Alive() == null)
            rectTransforms = [.. Scenes.FindAll<LayoutRect>()];
        canvasProperties = [.. rectTransforms.Select(rect => rect == null ? default : RectProperty.Of(rect))];
    }

    /// <summary>Puts the rectangles back. Those that were destroyed meanwhile are left out.</summary>
    public void RevertRects()
    {
        if (rectTransforms == null)
            return;
        if (canvasProperties.Count < rectTransforms.Length)
            throw new InvalidOperationException($"{this} has not saved these rectangles: call {nameof(SaveProperties)} first");
        for (var i = 0; i < rectTransforms.Length; i++)
            if (rectTransforms[i].Alive() is { } rect)
                canvasProperties[i].ApplyTo(rect);
        Canvas.ArrangeAll();
    }
}
