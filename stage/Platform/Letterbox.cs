namespace Stage;

/// <summary>Where the fixed picture lies in a window of any shape; the rest are bars.</summary>
internal readonly struct Letterbox(float windowWidth, float windowHeight)
{
    /// <summary>The window's units for each pixel of the picture; above 0 even in a window without any size.</summary>
    public float Scale { get; } = MathF.Max(MathF.Min(windowWidth / Screen.Width, windowHeight / Screen.Height), 1e-6f);

    /// <summary>The picture's place in the window, in the window's units from its lower left corner.</summary>
    public Rect Place => Rect.Around(new Vector2(windowWidth, windowHeight) / 2, new Vector2(Screen.Width, Screen.Height) * Scale);

    /// <summary>The picture's point at a point of the window, which the system counts from its upper left corner.</summary>
    public Vector2 ToPicture(float x, float y) => (new Vector2(x, windowHeight - y) - Place.Min) / Scale;

    /// <summary>The window's rectangle around one of the picture. It begins at its upper left corner, counted from the window's.</summary>
    public Rect ToWindow(Rect picture) =>
        new(Place.X + picture.X * Scale, windowHeight - Place.Y - picture.Top * Scale, picture.Width * Scale, picture.Height * Scale);

    /// <summary>The picture's point at a place that is given in shares of the window, from its upper left corner.</summary>
    public Vector2 ShareToPicture(float x, float y) => ToPicture(x * windowWidth, y * windowHeight);
}
