namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public class PopupForm : Form
{
    internal InterfaceGroup? _fadeScreen;
    internal LayoutRect? _content;
    internal SoundClip? _appearSound;
    internal SoundClip? _disappearSound;
    internal string _audioManagerName = AudioManager.Sfx;
    internal float _fadeDuration = 0.3f;
    internal bool isBackHidable = true;
    internal Vector2 _hidePosition = (0, -2048);
    internal Vector2 _showPosition;

    public EventHandlers<PopupForm> PopupReadyEvent { get; } = new();

    public static T? Show<T>(string formName, Action<Form>? beforeActivate = null, Action<Form>? afterDeactivate = null) where T : PopupForm => null;

    public static PopupForm? Show(string formName, Action<Form>? beforeActivate = null, Action<Form>? afterDeactivate = null) =>
        Show<PopupForm>(formName, beforeActivate, afterDeactivate);

    public virtual void Show() { }

    public virtual void Hide() { }

    protected virtual void OnAppear() { }

    protected virtual void OnDisappear() { }
}
