using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The menu of attachments: it slides in from the right, and its arrows scroll it.</summary>
internal sealed class AttachmentViewport : SoleComponent<AttachmentViewport>, IBeginDrag
{
    public const float HiddenX = 370;

    /// <summary>The view that the arrows scroll. It must be on the same object, or its drags are not heard here.</summary>
    internal ScrollView _scrollRect = null!;

    private const float WideScreenX = -90;

    /// <summary>How far an arrow scrolls, as a share of the whole way.</summary>
    private const float Step = 0.2f;

    private Tween? _buttonTween;

    /// <summary>Whether an arrow was pressed a moment ago.</summary>
    public bool isTweened { get; private set; }

    protected override void OnWake() => PublishIfFirst();

    public void OnBeginDrag(PointerEvent pointer)
    {
        _buttonTween?.Kill();
        _scrollRect.Edges = ScrollEdges.Elastic;
        CancelDelays();
        isTweened = false;
    }

    public void SwitchAttachmentMenu(bool isShown)
    {
        var bar = SceneObject.Rect;
        Tweens.Kill(bar);
        if (!isShown)
        {
            bar.MoveAnchoredXTo(HiddenX, 0.1f).OnDone(() => SceneObject.Active = false);
            return;
        }
        SceneObject.Active = true;
        _scrollRect.Content!.AnchoredPosition = Vector2.Zero;
        bar.MoveAnchoredXTo(Camera.Main!.Aspect > 2 ? WideScreenX : 0, 0.3f);
    }

    public void Up() => Scroll(Step);

    public void Down() => Scroll(-Step);

    private void Scroll(float step)
    {
        if (isTweened)
            return;
        isTweened = true;
        Delay(() => isTweened = false, 0.3f);
        _scrollRect.Edges = ScrollEdges.Free;
        _buttonTween = Tweens.To(_scrollRect, static view => view.VerticalShare, static (view, share) => view.VerticalShare = share,
            _scrollRect.VerticalShare + step, 0.2f)
            .OnDone(() => _scrollRect.Edges = ScrollEdges.Elastic);
    }
}
