namespace Playhouse.Books;

/// <summary>Keeps the orientation for which a page is made. A desktop's window can't be turned, so this only tells listeners.</summary>
public sealed class ScreenOrientationManager : Component
{
    public enum ScreenOrientation
    {
        Unknown,
        Portrait,
        Landscape,
    }

    internal ScreenOrientation orientation;

    public event Action<ScreenOrientation>? onOrientationChange;

    public ScreenOrientation Orientation
    {
        get => orientation;
        set
        {
            if (orientation == value)
                return;
            orientation = value;
            onOrientationChange?.Invoke(value);
        }
    }
}
