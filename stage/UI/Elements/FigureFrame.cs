namespace Stage;

/// <summary>
/// Shows a drawn figure in the middle of its rectangle, as large as it fits in, and takes pointers for it. Without a stated
/// size the rectangle is as large as the drawing.
/// </summary>
public sealed class FigureFrame : UiElement
{
    /// <summary>Comes to stand below the frame, whose size goes before its own scale.</summary>
    public SceneObject? Figure
    {
        get;
        set
        {
            field = value;
            if (IsAttached)
                Hang();
        }
    }

    public override Vector2? OwnSize => Data?.Size;

    private FigureData? Data => Figure.Alive()?.Get<Figure>()?.Data;

    protected internal override void Paint(Painter painter) { }

    internal override void OnAdded()
    {
        base.OnAdded();
        Hang();
    }

    internal override void Enter()
    {
        base.Enter();
        // A copy may have taken its listener along.
        Rect.Resized.Remove(Fit);
        Rect.Resized.Add(Fit);
        Fit();
    }

    internal override void Leave()
    {
        Rect.Resized.Remove(Fit);
        base.Leave();
    }

    private void Hang()
    {
        if (Figure is not { } figure)
            return;
        // As a rectangle it stays in the middle, wherever the frame's pivot is.
        figure.Rect.AnchoredPosition = Vector2.Zero;
        figure.SetParent(SceneObject, Keep.Local);
        ContentChanged();
    }

    private void Fit()
    {
        if (Data is not { Size: { X: > 0, Y: > 0 } size })
            return;
        var scale = Screen.PixelsPerUnit * MathF.Min(Rect.Size.X / size.X, Rect.Size.Y / size.Y);
        Figure!.Transform.Scale = new Vector3(scale, scale, 1);
    }
}
