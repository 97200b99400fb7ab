namespace Playhouse.Books;

/// <summary>Knows how a book wants to be held. A window can't be turned, so those who listen are only told.</summary>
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
