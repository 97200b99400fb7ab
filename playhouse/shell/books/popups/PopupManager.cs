namespace Playhouse.Shell;

/// <summary>The popups of the shelves that lie open, one over the other. While there are any, no book opens.</summary>
public sealed class PopupManager : Component
{
    private static readonly PerRun<List<Popup>> _backStack = new(static () => []);
    private static readonly PerRun<SceneEvent> _onAddToBackStack = new(static () => new());
    private static readonly PerRun<SceneEvent> _onBackStackIsEmpty = new(static () => new());

    public static IEventSource<Action> OnAddToBackStack => _onAddToBackStack.Value;

    /// <summary>The last one has gone, or there was none to take away.</summary>
    public static IEventSource<Action> OnBackStackIsEmpty => _onBackStackIsEmpty.Value;

    /// <summary>Forgets the popups of an earlier scene.</summary>
    protected override void OnWake() => HideAll();

    public static void AddToBackStack(Popup? popup)
    {
        if (popup == null)
            return;
        _backStack.Value.Add(popup);
        _onAddToBackStack.Value.Raise();
    }

    /// <summary>Takes away the one on top.</summary>
    public static void PopFromBackStack() => TakeFromBackStack(PeakFromBackStack());

    /// <summary>Whether it lies on top or not.</summary>
    internal static void TakeFromBackStack(Popup? popup)
    {
        if (popup != null)
            _backStack.Value.Remove(popup);
        if (GetBakStackSize() == 0)
            _onBackStackIsEmpty.Value.Raise();
    }

    public static int GetBakStackSize() => _backStack.Value.Count;

    /// <summary>The one on top; null when none is open.</summary>
    public static Popup? PeakFromBackStack() => _backStack.Value.LastOrDefault();

    /// <summary>It leaves the stack once it is hidden.</summary>
    public static void Hide() => PeakFromBackStack()?.Hide();

    /// <summary>Closes the topmost popup, as the back key does.</summary>
    public static void HideBack() => PeakFromBackStack()?.OnBackButtonPressed();

    /// <summary>Forgets them. They stay on the screen.</summary>
    public static void HideAll() => _backStack.Value.Clear();
}
