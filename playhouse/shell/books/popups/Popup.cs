using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A panel over the shelves that dims what lies below. Nothing answers a finger while it comes and goes.</summary>
public class Popup : Component
{
    private const string Tag = "popup";
    private const float FadeTime = 0.3f;
    private const float ContentDelay = 0.1f;

    private static readonly Vector3 HIDE_POSITION = (0, -2048, 0);
    private static readonly Vector3 SHOW_POSITION = Vector3.Zero;
    private static readonly Vector3 SCALE_FROM = Vector3.Zero;

    /// <summary>True from the beginning of its entrance to the end of its exit.</summary>
    internal bool windowIsActive;

    /// <summary>It may open over a book.</summary>
    internal bool canShowInPlayer;
    internal ShowType showType;

    /// <summary>Dims what lies below.</summary>
    internal UiGroup fadeScreen = null!;
    internal UiGroup content = null!;

    /// <summary>Seconds in which the content comes or goes.</summary>
    internal float animationTime = 0.5f;

    /// <summary>Switched on while it is shown.</summary>
    internal SceneObject? popupCanvas;

    /// <summary>Runs once, at the end of the next exit.</summary>
    internal Action? onClose;

    private bool _holdsPointers;

    public enum ShowType
    {
        ScaleAndFade,
        MoveBottom,
        Fade,
    }

    public virtual void Show() => Show(null);

    /// <param name="onComplete">Gets true when its entrance is over, and false at once when it may not open now.</param>
    public virtual void Show(Action<bool>? onComplete) => TryShow(onComplete);

    /// <summary>False when it may not open now. Then nothing of it has changed.</summary>
    /// <inheritdoc cref="Show(Action{bool}?)"/>
    private protected bool TryShow(Action<bool>? onComplete)
    {
        var isOverBook = PlayerManager.instance.CurrentPlayingBookData != null;
        if ((isOverBook && !canShowInPlayer) || windowIsActive || ScenesManagerQ2.Instance.IsLoadingScene)
        {
            onComplete?.Invoke(false);
            return false;
        }
        PopupManager.AddToBackStack(this);
        windowIsActive = true;
        EnableEventSystem(false);
        popupCanvas?.Active = true;
        Transform.MoveToFront();
        StopMoving();
        Fade(fadeScreen, to: 1, FadeTime, delay: 0);
        Enter(() =>
        {
            EnableEventSystem(true);
            onComplete?.Invoke(true);
        });
        return true;
    }

    public virtual void Hide() => Hide(null);

    /// <param name="onComplete">Runs when nothing of it is seen any more.</param>
    public virtual void Hide(Action? onComplete)
    {
        if (popupCanvas is { Active: false })
            return;
        if (!windowIsActive)
        {
            onComplete?.Invoke();
            return;
        }
        EnableEventSystem(false);
        StopMoving();
        Fade(fadeScreen, to: 0, animationTime, ContentDelay, () =>
        {
            onComplete?.Invoke();
            OnHideEnd();
        });
        Exit();
    }

    /// <summary>Switches all pointers on or off.</summary>
    public virtual void EnableEventSystem(bool isEnable)
    {
        _holdsPointers = !isEnable;
        Pointers.Enabled = isEnable;
    }

    protected override void OnDisable()
    {
        if (_holdsPointers)
            EnableEventSystem(true);
    }

    protected override void OnDestroy()
    {
        StopMoving();
        if (windowIsActive)
            PopupManager.TakeFromBackStack(this);
    }

    public virtual void OnHideEnd()
    {
        if (!windowIsActive)
            return;
        var closed = onClose;
        onClose = null;
        closed?.Invoke();
        EnableEventSystem(true);
        popupCanvas?.Active = false;
        windowIsActive = false;
        PopupManager.TakeFromBackStack(this);
    }

    public virtual void OnBackButtonPressed() => Hide();

    private void Enter(Action onComplete)
    {
        content.Transform.LocalPosition = showType == ShowType.MoveBottom ? HIDE_POSITION : SHOW_POSITION;
        if (showType != ShowType.MoveBottom)
            content.Alpha = 0;
        switch (showType)
        {
            case ShowType.MoveBottom:
                TweenUI.Move(content, animationTime, ContentDelay).To(SHOW_POSITION).OnComplete(onComplete).Tags(Tag).Start();
                break;
            case ShowType.Fade:
                Fade(content, to: 1, animationTime, ContentDelay, onComplete);
                break;
            default:
                Fade(content, to: 1, animationTime, ContentDelay);
                content.Transform.Scale = SCALE_FROM;
                TweenUI.Scale(content, animationTime, ContentDelay).To(Vector3.One).Ease(TweenUI.EaseType.easeOutBack)
                    .OnComplete(onComplete).Tags(Tag).Start();
                break;
        }
    }

    private void Exit()
    {
        if (showType == ShowType.MoveBottom)
            TweenUI.Move(content, animationTime).To(HIDE_POSITION).Tags(Tag).Start();
        else
            Fade(content, to: 0, animationTime, ContentDelay);
        if (showType == ShowType.ScaleAndFade)
            TweenUI.Scale(content, animationTime, ContentDelay).To(SCALE_FROM).Tags(Tag).Start();
    }

    /// <summary>All belong to the content, so that the next entrance or exit finds them.</summary>
    private void Fade(UiGroup group, float to, float time, float delay, Action? onComplete = null) =>
        TweenUI.Value(time, delay).From(group.Alpha).To(to).OnUpdate(alpha => group.Alpha = alpha)
            .OnComplete(onComplete).Tags(Tag).Start(content);

    private void StopMoving() => TweenUI.Stop(content, Tag);
}
